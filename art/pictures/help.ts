/*
 * Provides the background of the help search and the signs of the contact pages. The background is
 * a plain ground with food silhouettes in a darker tone of the same colour.
 */
import { icon } from '../frames';
import { chevronUp, magnifier } from '../motifs/signs';
import { silhouette } from '../motifs/silhouette';
import { darker, palette } from '../palette';
import { drawing, place } from '../svg';

/**
 * The `as const` keeps each name a literal and each row a fixed tuple, so silhouette gets exact
 * names rather than strings. Its last colour equals the ground.
 */
const scattered = (
  [
    ['slice', 42, 48, 0.8, -24],
    ['mushroom', 112, 26, 2.6, 18],
    ['basil', 96, 132, 2.8, 0],
    ['tomato', 28, 150, 2.6, 0],
    ['olive', 172, 168, 2.8, 0],
    ['pepperoni', 196, 34, 2.6, 0],
    ['pepper', 282, 30, 2.8, 20],
    ['basil', 342, 72, 3, 80],
    ['slice', 350, 150, 0.8, 22],
    ['onion', 268, 158, 2.8, 0],
  ] as const
)
  .map(([food, x, y, size, turn]) =>
    place(silhouette(food, darker(palette.basil500), palette.basil500), x, y, size, turn),
  )
  .join('');

/** Help and contact. */
export const help = {
  img_help_input_bg: drawing(390, 195, `<path d="M0 0h390v195H0z" fill="${palette.basil500}"/>${scattered}`),
  ic_forget: icon(magnifier, 18),
  ic_angle_up_grey: icon(chevronUp, 15, palette.dustyGray),
  ic_order_in_progress: icon(
    '<path d="M10 20.5H6A1.5 1.5 0 0 1 4.5 19V5A1.5 1.5 0 0 1 6 3.5h7.5l4 4V9M8.5 9H12M8.5 13H10"/><circle cx="16.5" cy="16.5" r="4.5"/><path d="M16.5 14.5v2l1.2.8"/>',
    18,
  ),
};
