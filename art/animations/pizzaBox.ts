import { food } from '../motifs/food';
import { palette } from '../palette';
import {
  animation,
  circle,
  fill,
  group,
  type Keyframes,
  layer,
  outlines,
  path,
  rectangle,
  stroke,
} from './lottie';

const FRAMES = 60;

/** The edge on which the lid turns. */
const HINGE = [50, 64] as const;

/** From shut to open, a little beyond at first, and back, so that the end meets the beginning. */
const opening = (
  from: readonly [number, number],
  to: readonly [number, number],
  beyond: readonly [number, number],
): Keyframes<readonly [number, number]> => ({
  frames: { 0: from, 6: from, 17: beyond, 21: to, 42: to, 54: from, [FRAMES]: from },
});

const lid = layer(
  [
    group(rectangle(17, 32, 66, 40, 3), fill(palette.dough500)),
    group(rectangle(11, 26, 78, 46, 6), fill(palette.basil500)),
  ],
  { anchor: HINGE, scale: opening([100, 0], [100, 100], [100, 107]) },
);

const shutLid = layer([group(rectangle(5, 55, 90, 12, 4), fill(palette.basil400))], {
  opacity: { frames: { 0: 100, 6: 100, 8: 0, 52: 0, 54: 100, [FRAMES]: 100 }, linear: true },
});

const pepperoni = (
  [
    [37, 54],
    [46, 47],
    [59, 49],
    [64, 57],
    [51, 59],
  ] as const
).map(place => circle(place, 4.4));

const pizza = layer(
  [
    group(...pepperoni, fill(food.tomato)),
    group(circle([50, 60], 21.5), fill(food.cheese)),
    group(circle([50, 60], 26.5), fill(food.crust)),
  ],
  { anchor: [50, 76], scale: opening([60, 0], [100, 100], [100, 104]) },
);

const tray = layer([
  group(...outlines('M41 80C41 73 46 69 55 70C55 78 49 83 41 80Z'), fill(palette.white)),
  group(rectangle(7, 82, 86, 6, 3), fill(food.boxShade)),
  group(rectangle(7, 64, 86, 24, 5), fill(palette.basil500)),
]);

const wisp = (x: number, delay: number) =>
  layer(
    [
      group(
        path([
          { at: [x, 22], after: [-5, -4] },
          { at: [x, 13], before: [5, 4], after: [-5, -4] },
          { at: [x, 4], before: [5, 4] },
        ]),
        stroke(palette.dough700, 3.5),
      ),
    ],
    {
      position: { frames: { [16 + delay]: [0, 6], [42 + delay]: [0, -2] } },
      opacity: { frames: { 0: 0, [16 + delay]: 0, [24 + delay]: 90, [34 + delay]: 90, [42 + delay]: 0 } },
    },
  );

/** A box that opens, steams and closes; it runs in a loop. */
export const pizzaBox = animation({
  size: [100, 100],
  frames: FRAMES,
  frameRate: 30,
  layers: [wisp(36, 0), wisp(50, 4), wisp(64, 2), tray, shutLid, pizza, lid],
});
