import { food } from '../motifs/food';
import { place } from '../motifs/pizza';
import { chevronUp, lines, magnifier } from '../motifs/signs';
import { slice } from '../motifs/slice';
import { inTones } from '../motifs/tone';
import { pieces } from '../motifs/toppings';
import { palette } from '../palette';
import { drawing } from '../svg';

const on24 = { viewBox: '0 0 24 24' };

const scattered = (
  [
    [slice(), 42, 48, 0.8, -24],
    [pieces.mushroom, 112, 26, 2.6, 18],
    [pieces.basil, 96, 132, 2.8, 0],
    [pieces.tomato, 28, 150, 2.6, 0],
    [pieces.olive, 172, 168, 2.8, 0],
    [pieces.pepperoni, 196, 34, 2.6, 0],
    [pieces.pepper, 282, 30, 2.8, 20],
    [pieces.basil, 342, 72, 3, 80],
    [slice('mushroom'), 350, 150, 0.8, 22],
    [pieces.onion, 268, 158, 2.8, 0],
  ] as const
)
  .map(([piece, x, y, size, turn]) => place(piece, x, y, size, turn))
  .join('');

/** Help and contact. */
export const help = {
  img_help_input_bg: drawing(
    390,
    195,
    `<path d="M0 0h390v195H0z" fill="${palette.basil500}"/>${inTones(scattered, '#295526', food.boxShade)}`,
  ),
  ic_forget: drawing(18, 18, lines(magnifier), on24),
  ic_angle_up_grey: drawing(15, 15, lines(chevronUp, palette.dustyGray, 2.4), on24),
  ic_order_in_progress: drawing(
    18,
    18,
    lines(
      '<path d="M10 20.5H6a1.5 1.5 0 0 1-1.5-1.5V5A1.5 1.5 0 0 1 6 3.5h7.5L17.5 7.5V9M8.5 9h3.5M8.5 13h1.5"/><circle cx="16.5" cy="16.5" r="4.5"/><path d="M16.5 14.5v2l1.2.8"/>',
    ),
    on24,
  ),
};
