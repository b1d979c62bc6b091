/*
 * Sets a star and two words in a row as one SVG fragment, either in the brand's colours or all in
 * white for coloured grounds.
 */
import { palette } from '../palette';
import { place } from '../svg';
import { widthOf, words } from '../words';
import { star } from './stars';

interface Colors {
  star: string;
  first: string;
  second: string;
}

const inColor: Colors = { star: palette.warning500, first: palette.basil500, second: palette.oceanGreen };
const inWhite: Colors = { star: palette.white, first: palette.white, second: palette.white };

const logo = (programme: string, { star: shine, first, second }: Colors) => {
  const size = 21;
  // The space at the end is measured too: it makes the gap before the programme's name, which
  // starts at 29 plus this width.
  const brand = 'Crusto ';
  return (
    place(star(shine), 13, 16, 1.2) +
    words(brand, { x: 29, y: 23, size, color: first }) +
    words(programme, { x: 29 + widthOf(brand, size), y: 23, size, color: second })
  );
};

/** The programme's name, 160 × 32. */
export const pointsLogo = (programme: 'Puntos' | 'Pontos') => logo(programme, inColor);
export const whitePointsLogo = (programme: 'Puntos' | 'Pontos') => logo(programme, inWhite);
