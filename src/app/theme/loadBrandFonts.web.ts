import { persist } from '@utils/persist';
import { fontFiles } from './fontFiles';

// A face must tell its weight, or the browser thickens bold letters once more.
const { regular, mediumCondensed, bold, icons } = fontFiles;
const faces = [
  ['Crusto Sans', regular, '400'],
  ['Crusto Sans', bold, '700'],
  ['CrustoSans-MediumCondensed', mediumCondensed, '500'],
  ['CrustoSans-Bold', bold, '700'],
  ['CrustoIcons', icons, '400'],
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
    faces.map(([family, file, weight]) =>
      persist(async () => {
        const face = new FontFace(family, `url(${file})`, { weight });
        document.fonts.add(await face.load());
      }),
    ),
  );
};
