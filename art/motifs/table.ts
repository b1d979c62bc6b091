import { palette } from '../palette';
import { leaf, pieces } from './toppings';

/** A round table in the brand's green. Its far edge is highest in the middle, behind what stands on it. */
export const greenTable = (edge: number, width: number, bottom: number) => {
  const far = (y: number) =>
    `M${-width / 2} ${y + 7}Q0 ${y - 7} ${width / 2} ${y + 7}V${bottom}H${-width / 2}z`;
  return `<path d="${far(edge)}" fill="${palette.basil400}"/><path d="${far(edge + 3)}" fill="${palette.basil500}"/>`;
};

/** Toppings that lie on the green table. Basil needs lighter colours there than on a pizza. */
export const loosePieces = { ...pieces, basil: leaf(palette.success500, palette.basil400) };
