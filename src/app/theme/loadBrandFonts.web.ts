import Ionicons from '@expo/vector-icons/Ionicons';
import { loadAsync } from 'expo-font';
import { fontFiles } from './fontFiles';

// A face must tell its weight, or the browser thickens bold letters once more.
const { regular, mediumCondensed, bold } = fontFiles;
const faces = [
  ['Crusto Sans', regular, '400'],
  ['Crusto Sans', bold, '700'],
  ['CrustoSans-MediumCondensed', mediumCondensed, '500'],
  ['CrustoSans-Bold', bold, '700'],
] as const;

/** Makes the app's faces available to its texts. The icons, larger than all of them, come after. */
export const loadBrandFonts = async () => {
  const loading = faces.map(async ([family, file, weight]) => {
    const face = new FontFace(family, `url(${file})`, { weight });
    document.fonts.add(await face.load());
  });
  await Promise.all(loading).finally(() => {
    loadAsync(Ionicons.font).catch(() => undefined);
  });
};
