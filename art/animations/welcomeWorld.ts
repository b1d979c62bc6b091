import { food } from '../motifs/food';
import { skins } from '../motifs/hand';
import { palette } from '../palette';
import {
  animation,
  circle,
  composed,
  fill,
  group,
  type Keyframes,
  layer,
  outlines,
  rectangle,
  stroke,
} from './lottie';

const FRAMES = 421;

type Point = readonly [number, number];
type Shapes = ReturnType<typeof group>[];

const CENTRE: Point = [423, 492];
const RADIUS = 235;

/** The centre of the rotating world, which is a composition of its own. */
const MIDDLE: Point = [345, 345];

const filled = (color: string, ...shapes: object[]) => group(...shapes, fill(color));
/** Draws filled shapes whose corners are rounded by half of the line's width. */
const soft = (color: string, width: number, ...shapes: object[]) =>
  group(...shapes, stroke(color, width), fill(color));
const lined = (color: string, width: number, ...shapes: object[]) => group(...shapes, stroke(color, width));

/** The factor by which houses and trees are enlarged. */
const LARGE = 1.2;

/** Converts a position on the ground into one in the world's composition. The ground itself is at 0, 0. */
const standing =
  (degrees: number) =>
  ([across, up]: Point): Point => {
    const [x, y] = [across * LARGE, up * LARGE];
    const angle = (degrees * Math.PI) / 180;
    const height = RADIUS - 6 - y;
    const tenth = (value: number) => Math.round(value * 10) / 10;
    return [
      tenth(MIDDLE[0] + x * Math.cos(angle) + height * Math.sin(angle)),
      tenth(MIDDLE[1] + x * Math.sin(angle) - height * Math.cos(angle)),
    ];
  };

/** Draws a house. All shapes in this file are listed from back to front. */
const house = (degrees: number, roof: string): Shapes => {
  const at = standing(degrees);
  return [
    filled(food.cheese, ...outlines('M-27 6L-27 -40L27 -40L27 6Z', at)),
    filled(food.cheeseShade, ...outlines('M15 6L15 -40L27 -40L27 6Z', at)),
    soft(roof, 8, ...outlines('M-33 -38L0 -68L33 -38Z', at)),
    filled(palette.basil500, ...outlines('M-19 4L-19 -24L-4 -24L-4 4Z', at)),
    filled(palette.white, ...outlines('M4 -14L4 -26L16 -26L16 -14Z', at)),
  ];
};

const tree = (degrees: number, height: number, color: string): Shapes => {
  const at = standing(degrees);
  return [
    lined(food.toast, 8, ...outlines(`M0 4L0 -${height - 16}`, at)),
    filled(color, circle(at([0, -height]), 29)),
    filled(palette.success500, circle(at([-7, -height - 6]), 13)),
  ];
};

const fir = (degrees: number): Shapes => {
  const at = standing(degrees);
  return [
    lined(food.toast, 8, ...outlines('M0 4L0 -16', at)),
    soft(palette.basil500, 8, ...outlines('M-22 -18L0 -54L22 -18Z', at)),
    soft(palette.basil400, 8, ...outlines('M-16 -44L0 -76L16 -44Z', at)),
  ];
};

const pizzeria = (degrees: number): Shapes => {
  const at = standing(degrees);
  return [
    filled(food.cheese, ...outlines('M-42 6L-42 -50L42 -50L42 6Z', at)),
    filled(palette.oceanGreenSoft, ...outlines('M-34 -8L-34 -32L4 -32L4 -8Z', at)),
    filled(palette.basil500, ...outlines('M13 4L13 -32L33 -32L33 4Z', at)),
    soft(palette.crimson, 6, ...outlines('M-40 -68L40 -68L48 -44L-48 -44Z', at)),
    filled(palette.white, ...outlines('M-24 -71L-8 -71L-10 -41L-29 -41ZM8 -71L24 -71L29 -41L10 -41Z', at)),
  ];
};

const ground: Shapes = [
  filled(palette.oceanGreen, circle(MIDDLE, RADIUS)),
  filled(
    palette.success500,
    ...outlines(
      'M200 250C240 180 330 190 330 250C330 300 280 290 270 340C260 390 190 380 180 330C176 305 186 275 200 250ZM390 380C430 330 510 350 500 410C490 460 430 500 390 490C340 478 350 430 390 380ZM400 170C440 170 490 210 490 250C490 280 440 270 420 240C405 218 370 180 400 170Z',
    ),
  ),
  filled(
    palette.oceanGreenSoft,
    ...outlines('M360 285C390 265 440 290 435 320C430 350 380 345 360 330C340 318 335 300 360 285Z'),
    ...outlines('M245 430C265 415 305 430 300 455C295 480 250 475 238 460C230 450 232 440 245 430Z'),
  ),
  lined(food.crust, 16, circle(MIDDLE, RADIUS - 8)),
];

/** The shapes of the rotating world. There are no houses near 20 and 200 degrees, where pins appear. */
const world = [
  ...tree(2, 50, palette.basil400),
  ...house(48, palette.crimson),
  ...fir(70),
  ...tree(88, 62, palette.basil400),
  ...pizzeria(118),
  ...fir(146),
  ...house(169, palette.loyaltyGoldDark),
  ...tree(226, 56, palette.basil400),
  ...house(250, palette.basil400),
  ...fir(273),
  ...tree(290, 48, palette.basil400),
  ...house(315, palette.crimson),
  ...fir(340),
  ...ground,
].reverse();

const [skin] = skins.light;

const body: Shapes = [
  lined(palette.grey500, 8, ...outlines('M20 112L80 112')),
  soft(
    palette.crimson,
    6,
    ...outlines('M22 152C22 126 44 116 72 116L102 116C106 134 110 144 124 144L150 144L146 153L24 153Z'),
  ),
  lined(palette.crimson, 15, ...outlines('M163 152L144 78')),
  lined(palette.grey500, 8, ...outlines('M144 72L126 66')),
  filled(palette.warning500, circle([154, 88], 9)),
  lined(palette.grey500, 12, ...outlines('M74 110L104 110')),
  filled(palette.basil500, rectangle(2, 48, 66, 60, 8)),
  filled(palette.basil400, rectangle(2, 48, 66, 16, 7)),
  filled(palette.white, ...outlines('M22 96C22 80 32 74 50 74C50 90 40 98 22 96Z')),
  lined(palette.doveGray, 17, ...outlines('M90 98L116 104L122 138')),
  lined(palette.oceanGreen, 30, ...outlines('M90 90L94 62')),
  lined(palette.success500, 12, ...outlines('M94 60L108 80L126 68')),
  filled(skin, circle([127, 67], 7), circle([102, 28], 17)),
  filled(
    palette.basil500,
    ...outlines('M82 28C80 8 96 2 104 4C116 6 122 14 122 24L106 26L100 36C92 38 84 36 82 28Z'),
  ),
  lined(palette.grey500, 4, ...outlines('M111 30L111 31')),
];

const wheel = (x: number) =>
  layer(
    [
      filled(palette.grey500, circle([0, 0], 24)),
      filled(palette.alto, circle([0, 0], 11)),
      lined(palette.doveGray, 4, ...outlines('M-7 0L7 0')),
    ].reverse(),
    { position: [x, 160], rotation: { frames: { 0: 0, [FRAMES]: 360 * 7 }, linear: true } },
  );

const repeated = <Value>(times: number, from: Value, to: Value): Keyframes<Value> => ({
  frames: Object.fromEntries(
    Array.from({ length: times * 2 + 1 }, (_, i) => [
      Math.round((i * FRAMES) / times / 2),
      i % 2 ? to : from,
    ]),
  ),
});

/** The world's rotation from one frame to the next, in degrees. */
const STEP = 360 / FRAMES;
const HALF = 210;

/** A pin moves with the ground towards the scooter, and returns invisibly below the ground. */
const pinTurn = { 0: 200, 195: 200 - 195 * STEP, [HALF]: 200, 405: 200 - 195 * STEP, [FRAMES]: 200 };
const away: Point = [58, 58];
const up: Point = [100, 100];

const pinShape = (at: (point: Point) => Point) => [
  filled(
    food.tomatoShade,
    ...outlines(
      'M0 -4C-22 -34 -42 -56 -42 -84C-42 -108 -23 -126 0 -126C23 -126 42 -108 42 -84C42 -56 22 -34 0 -4Z',
      at,
    ),
  ),
  filled(
    palette.crimson,
    ...outlines(
      'M0 -4C-22 -34 -42 -56 -42 -84C-42 -108 -23 -126 0 -126C16 -126 29 -118 34 -106C38 -70 18 -34 0 -4Z',
      at,
    ),
  ),
  filled(palette.white, circle(at([0, -84]), 16)),
];

const cloud = (x: number, y: number) =>
  filled(
    palette.white,
    circle([x, y], 30),
    circle([x + 36, y - 12], 38),
    circle([x + 76, y], 28),
    rectangle(x - 4, y, 84, 30, 14),
  );

/** A small world that turns below a scooter; pins pop up on its way. */
export const welcomeWorld = animation({
  name: 'ic_welcome_world',
  size: [846, 870],
  frames: FRAMES,
  frameRate: 60,
  compositions: {
    world: [layer(world)],
    scooter: [
      wheel(48),
      wheel(168),
      layer([...body].reverse(), { position: repeated<Point>(14, [0, 0], [0, 3]) }),
    ],
  },
  layers: [
    composed('scooter', [210, 190], {
      anchor: [108, 184],
      position: [CENTRE[0], CENTRE[1] - RADIUS + 3],
      scale: [125, 125],
    }),
    layer(
      [
        filled(
          palette.basil500,
          ...outlines(
            'M589 326C640 382 670 452 655 542C630 672 500 752 370 721C480 722 600 642 615 502C622 432 612 382 589 326Z',
          ),
        ),
      ],
      { opacity: 22 },
    ),
    composed('world', [690, 690], {
      anchor: MIDDLE,
      position: CENTRE,
      rotation: { frames: { 0: 0, [FRAMES]: -360 }, linear: true },
    }),
    layer(pinShape(([x, y]) => [x, y - RADIUS]).reverse(), {
      position: CENTRE,
      rotation: { frames: pinTurn, linear: true },
      scale: {
        frames: {
          0: away,
          18: away,
          36: [106, 106],
          46: up,
          176: up,
          195: away,
          228: away,
          246: [106, 106],
          256: up,
          386: up,
          405: away,
          [FRAMES]: away,
        },
      },
    }),
    layer([cloud(118, 250), cloud(588, 190)], { position: repeated<Point>(1, [0, 0], [26, 0]) }),
    layer([filled(palette.basil50, circle([423, 435], 420))]),
  ],
});
