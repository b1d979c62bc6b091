import { hinge } from '../motifs/box';
import { food } from '../motifs/food';
import { palette } from '../palette';
import { animation, circle, fill, group, layer, outlines, oval, path, rectangle, stroke } from './lottie';

const FRAMES = 60;

const HINGE = [50, hinge] as const;

/**
 * The lid's width and height in per cent, seen from its edge. To open, its top shrinks to this, and then its inside
 * grows behind the tray.
 */
const flat = [100, 0] as const;
const whole = [100, 100] as const;
const top = { 0: whole, 6: whole, 12: flat, 48: flat, 54: whole, [FRAMES]: whole };
const inside = { 0: flat, 12: flat, 18: [100, 108] as const, 22: whole, 42: whole, 48: flat, [FRAMES]: flat };

const slice = [
  group(
    ...(
      [
        [45, 49],
        [56, 50],
        [50, 60],
      ] as const
    ).map(at => circle(at, 3.3)),
    fill(food.tomato),
  ),
  group(...outlines('M33 43C42 37 58 37 67 43L52 73C51 75 49 75 48 73Z'), fill(palette.white)),
];

const shutLid = layer(
  [
    ...slice,
    group(
      ...outlines('M18 30L82 30C84 30 86 32 87 34L96 80L4 80L13 34C14 32 16 30 18 30Z'),
      fill(palette.basil500),
    ),
  ],
  { anchor: HINGE, scale: { frames: top, linear: true } },
);

const openLid = layer(
  [
    group(...outlines('M20 10L80 10L83 31L17 31Z'), fill(palette.dough500)),
    group(...outlines('M20 5L80 5C82 5 84 6 84 8L88 32L12 32L16 8C16 6 18 5 20 5Z'), fill(palette.basil500)),
  ],
  { anchor: HINGE, scale: { frames: inside, linear: true } },
);

const pepperoni = (
  [
    [34, 54],
    [43, 46],
    [58, 47],
    [67, 56],
    [50, 57],
    [41, 65],
    [58, 67],
  ] as const
).map(at => oval(at, 11, 7));

const tray = layer([
  group(rectangle(5, 79, 90, 11, 4), fill(food.boxShade)),
  group(...pepperoni, fill(food.tomato)),
  group(oval([50, 56], 58, 36), fill(food.cheese)),
  group(oval([50, 56], 72, 45), fill(food.crust)),
  group(...outlines('M18 33L82 33L91 80L9 80Z'), fill(food.doughShade)),
  group(...outlines('M16 30L84 30L95 80L5 80Z'), fill(palette.basil400)),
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
  layers: [wisp(36, 0), wisp(50, 4), wisp(64, 2), shutLid, tray, openLid],
});
