/*
 * Composes the pictures for dialogs about success, failed payments, combos, prices and levels.
 * Failed payments share one card and differ only in the white sign on the red disc. The combo
 * banners lay plates first and then set food on them at the same x positions, written again as
 * numbers, so moving a plate means moving its food too.
 */
import { icon, on24 } from '../frames';
import { openBox } from '../motifs/box';
import { cup } from '../motifs/drinks';
import { padlock } from '../motifs/people';
import { pizza } from '../motifs/pizza';
import { largeCard, largeTag } from '../motifs/shop';
import { doughSticks } from '../motifs/sides';
import { cross, lines } from '../motifs/signs';
import { medal, star } from '../motifs/stars';
import { ticket } from '../motifs/ticket';
import { palette } from '../palette';
import { drawing, place } from '../svg';

/** A payment that failed: the card and a red sign for the reason. */
const failedCard = (sign: string) =>
  drawing(
    80,
    80,
    place(largeCard(palette.basil400, palette.basil500), 37, 35, 0.88) +
      `<circle cx="57" cy="55" r="18" fill="${palette.white}"/><circle cx="57" cy="55" r="15" fill="${palette.crimson}"/>` +
      place(lines(sign, palette.white, 2.8), 46.2, 44.2, 0.9),
  );

/**
 * Paints the ground first and the content over it, in coordinates from 0, 0 at the upper left to
 * 322, 161.
 */
const banner = (content: string) =>
  drawing(322, 161, `<path d="M0 0h322v161H0z" fill="${palette.warning500}"/>${content}`);

/** The horizontal positions of three plates that merge into one. */
const spots = [68, 161, 254];
/**
 * Takes plates from the left, so 2 gives those at 68 and 161 and leaves 254 free for the dashed
 * ring and plus of a missing item. The centres are 93 apart but a plate is 116 wide, so neighbours
 * overlap by 23 and, having one colour and no outline, look like a single shape. Zero gives an
 * empty string, and more than three still gives three.
 */
const plates = (count: number) =>
  spots
    .slice(0, count)
    .map(x => `<circle cx="${x}" cy="80" r="58" fill="${palette.dough500}"/>`)
    .join('');

/** The pictures that only dialogs use. */
export const dialogs = {
  img_success_pizzaInBox: drawing(
    150,
    120,
    place(openBox, 27, 30, 0.96) +
      `<path d="M75 31C66 25 62 20 62 14.5a6.8 6.8 0 0 1 13-3 6.8 6.8 0 0 1 13 3C88 20 84 25 75 31z" fill="${palette.crimson}"/><path d="M49 32c-5-5 5-9 0-14M101 32c5-5-5-9 0-14" stroke="${palette.dough700}" stroke-width="3.5" stroke-linecap="round"/>`,
  ),
  close: icon(cross, 25, palette.dustyGray),
  dialog_close: icon(cross, 16),

  'ic_cc-error': failedCard('<path d="M12 5.5v8M12 18v.1"/>'),
  'ic_cc-cancelled': failedCard(cross),
  'ic_cc-unauthorized': failedCard(padlock),

  combo_detected: banner(
    plates(3) + place(cup, 68, 80, 0.9) + place(pizza(), 161, 80, 1) + place(doughSticks, 254, 80, 0.85),
  ),
  combo_missing_item: banner(
    `<circle cx="254" cy="80" r="55" stroke="${palette.white}" stroke-width="5" stroke-dasharray="13.5 13.3" stroke-linecap="round"/>${plates(2)}` +
      place(cup, 68, 80, 0.9) +
      place(pizza(), 161, 80, 1) +
      `<path d="M254 64v32M238 80h32" stroke="${palette.white}" stroke-width="8" stroke-linecap="round"/>`,
  ),
  special_price: banner(
    place(pizza({ toppings: ['mushroom', 'basil', 'olive'] }), 138, 81, 1.45) +
      place(largeTag, 218, 84, 1.9, -8) +
      place(star(palette.white), 40, 44, 1.2, -12) +
      place(star(palette.white), 284, 34, 1, 10) +
      place(star(palette.white), 286, 126, 0.7) +
      place(star(palette.white), 36, 122, 0.8, 14),
  ),
  ic_coupon: drawing(50, 50, ticket, on24),
  levels: drawing(
    120,
    33,
    place(medal('bronze'), 20, 16.5, 0.53) +
      place(medal('silver'), 60, 16.5, 0.53) +
      place(medal('gold'), 100, 16.5, 0.53),
  ),
};
