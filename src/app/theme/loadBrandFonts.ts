import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

/** Loads the app's fonts and icons. */
export const loadBrandFonts = () =>
  loadAsync({
    'Crusto Sans': fontFiles.regular,
    'CrustoSans-MediumCondensed': fontFiles.mediumCondensed,
    'CrustoSans-Bold': fontFiles.bold,
    CrustoIcons: fontFiles.icons,
  });
