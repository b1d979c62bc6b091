import { food } from '../motifs/food';
import { palette } from '../palette';
import { animation, circle, fill, group, type Keyframes, layer, path, rectangle, stroke } from './lottie';

const FRAMES = 60;

/** The edge on which the lid turns. */
const HINGE = [50, 64] as const;

/** From shut to open and back, so that the end meets the beginning. */
const opening = (
  from: readonly [number, number],
  to: readonly [number, number],
): Keyframes<readonly [number, number]> => ({
  frames: { 0: from, 6: from, 20: to, 42: to, 54: from, [FRAMES]: from },
});

const lid = layer(
  [
    group(rectangle(18, 16, 64, 50, 3), fill(palette.dough500)),
    group(rectangle(12, 10, 76, 58, 6), fill(palette.basil500)),
  ],
  { anchor: HINGE, scale: opening([100, 0], [100, 100]) },
);

const shutLid = layer([group(rectangle(5, 55, 90, 12, 4), fill(palette.basil400))], {
  opacity: { frames: { 0: 100, 6: 100, 8: 0, 52: 0, 54: 100, [FRAMES]: 100 }, linear: true },
});

const pepperoni = ([x, y]: readonly [number, number]) => circle([x, y], 4.6);
const toppings = (
  [
    [38, 46],
    [53, 38],
    [64, 50],
    [48, 54],
  ] as const
).map(pepperoni);

const pizza = layer(
  [
    group(...toppings, fill(food.tomato)),
    group(circle([50, 50], 21), fill(food.cheese)),
    group(circle([50, 50], 26), fill(food.crust)),
  ],
  { anchor: [50, 76], scale: opening([60, 0], [100, 100]) },
);

const tray = layer([
  group(rectangle(7, 82, 86, 6, 3), fill(food.boxShade)),
  group(rectangle(7, 64, 86, 24, 5), fill(palette.basil500)),
]);

const wisp = (x: number, delay: number) =>
  layer(
    [
      group(
        path([
          { at: [x, 34], after: [-5, -5] },
          { at: [x, 23], before: [5, 5], after: [-4, -4] },
          { at: [x, 13], before: [4, 4] },
        ]),
        stroke(palette.dough700, 3.5),
      ),
    ],
    {
      position: { frames: { [18 + delay]: [0, 6], [46 + delay]: [0, -4] } },
      opacity: { frames: { 0: 0, [18 + delay]: 0, [28 + delay]: 90, [38 + delay]: 90, [46 + delay]: 0 } },
    },
  );

/** A box that opens, steams and closes; it runs in a loop. */
export const pizzaBox = animation({
  size: [100, 100],
  frames: FRAMES,
  frameRate: 30,
  layers: [wisp(36, 0), wisp(50, 4), wisp(64, 2), tray, shutLid, pizza, lid],
});
