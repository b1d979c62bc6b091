import { palette } from '../palette';
import { widthOf, words } from '../words';
import { place } from './pizza';
import { star } from './stars';

interface Colours {
  star: string;
  first: string;
  second: string;
}

const inColour: Colours = { star: palette.warning500, first: palette.basil500, second: palette.oceanGreen };
const inWhite: Colours = { star: palette.white, first: palette.white, second: palette.white };

const logo = (programme: string, { star: shine, first, second }: Colours) => {
  const size = 21;
  const brand = 'Crusto ';
  return (
    place(star(shine), 13, 15, 1.2) +
    words(brand, { x: 29, y: 22, size, color: first }) +
    words(programme, { x: 29 + widthOf(brand, size), y: 22, size, color: second })
  );
};

/** The programme's name, 160 × 30. */
export const pointsLogo = (programme: 'Puntos' | 'Pontos') => logo(programme, inColour);
export const whitePointsLogo = (programme: 'Puntos' | 'Pontos') => logo(programme, inWhite);
