import { persist } from '@utils/persist';
import { fontFiles } from './fontFiles';

const faces = [
  ['Crusto Sans', fontFiles.regular],
  ['CrustoSans-MediumCondensed', fontFiles.mediumCondensed],
  ['CrustoSans-Bold', fontFiles.bold],
  ['CrustoIcons', fontFiles.icons],
] as const;

/** Browsers cut the hint of a field off where its line ends, which this face's letters reach below. */
const showHintsWhole = () => {
  const sheet = new CSSStyleSheet();
  sheet.replaceSync('::placeholder { overflow: visible }');
  document.adoptedStyleSheets.push(sheet);
};

/** Makes the app's faces and icons available to its texts. */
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
