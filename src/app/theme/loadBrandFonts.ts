import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

/** Makes the app's faces and icons available to its texts. */
export const loadBrandFonts = () =>
  loadAsync({
    'Crusto Sans': fontFiles.regular,
    'CrustoSans-MediumCondensed': fontFiles.mediumCondensed,
    'CrustoSans-Bold': fontFiles.bold,
    CrustoIcons: fontFiles.icons,
  });
