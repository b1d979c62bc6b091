import { persist } from '@utils/persist';
import { fontFiles } from './fontFiles';

const faces = [
  ['Crusto Sans', fontFiles.regular],
  ['CrustoSans-MediumCondensed', fontFiles.mediumCondensed],
  ['CrustoSans-Bold', fontFiles.bold],
  ['CrustoIcons', fontFiles.icons],
] as const;

/** Gives placeholders more height, because browsers cut off the lower part of this font's letters. */
const showHintsWhole = () => {
  const style = document.createElement('style');
  style.textContent = '::placeholder { overflow: visible }';
  document.head.append(style);
};

/** Loads the app's fonts and icons. */
export const loadBrandFonts = async () => {
  showHintsWhole();
  await Promise.all(
    faces.map(([family, file]) =>
      persist(async () => {
        const face = new FontFace(family, `url(${file})`);
        document.fonts.add(await face.load());
      }),
    ),
  );
};
