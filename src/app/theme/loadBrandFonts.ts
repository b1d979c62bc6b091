import Ionicons from '@expo/vector-icons/Ionicons';
import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

/** Makes the app's faces and icons available to its texts. */
export const loadBrandFonts = async () => {
  const { regular, mediumCondensed, bold } = fontFiles;
  await loadAsync({
    ...Ionicons.font,
    'Crusto Sans': regular,
    'CrustoSans-MediumCondensed': mediumCondensed,
    'CrustoSans-Bold': bold,
  });
};
