import { mixed, palette } from '../palette';
import { place, short } from '../svg';
import { food } from './food';
import { pieces, type Topping } from './toppings';

const at = (radius: number, degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  return [radius * Math.cos(angle), radius * Math.sin(angle)] as const;
};

export interface Pizza {
  sauce?: 'tomato' | 'bbq';
  cheese?: 'mozzarella' | 'vegan';
  toppings?: readonly Topping[];
  /** The toppings of each part of a pizza whose parts are kept separate, clockwise from the bottom. */
  parts?: readonly (readonly Topping[])[];
}

/** Draws a circle with a slightly uneven edge, as if it were made by hand. */
function uneven(radius: number, depth: number, waves: number) {
  const corners = waves * 6;
  const bends = Array.from({ length: corners }, (_, i) => {
    const degrees = (i * 360) / corners;
    const angle = (degrees * Math.PI) / 180;
    return at(radius + depth * (Math.sin(waves * angle + 1) + 0.7 * Math.cos(3 * angle)), degrees);
  });
  const curves = bends.map(([x, y], i) => {
    const [nextX, nextY] = bends[(i + 1) % corners] ?? [x, y];
    return [`${short(x)} ${short(y)}`, `${short((x + nextX) / 2)} ${short((y + nextY) / 2)}`];
  });
  return `M${curves.at(-1)?.[1]}${curves.map(([bend, end]) => `Q${bend} ${end}`).join('')}z`;
}

/** The position, the two radii and the rotation of a slightly darker or lighter patch. */
type Patch = readonly [x: number, y: number, rx: number, ry: number, turn: number];

const patches = (places: readonly Patch[], color: string, scale = 1) =>
  `<g fill="${color}">${places
    .map(
      ([x, y, rx, ry, turn]) =>
        `<ellipse rx="${short(rx * scale)}" ry="${short(ry * scale)}" transform="translate(${x} ${y}) rotate(${turn})"/>`,
    )
    .join('')}</g>`;

/** The places where the cheese has melted together. */
const pools: readonly Patch[] = [
  [-20, -15, 9, 5.5, -35],
  [17, -20, 7.5, 5, 25],
  [-9, 18, 8.5, 5, 15],
  [22, 14, 6, 8, 20],
  [2, -3, 6, 4, -10],
  [-31, 9, 3.5, 6, 10],
];

/** The places that the oven has browned. */
const browned: readonly Patch[] = [
  [-3, -30, 5.5, 3, 8],
  [-29, -5, 3, 4.6, 12],
  [9, 7, 4.4, 3, -20],
  [32, -5, 2.8, 5, -8],
  [9, 31, 5.6, 2.8, -12],
  [-20, 27, 4.6, 2.8, 38],
  [-10, 3, 3, 2.2, 30],
  [26, -22, 3.2, 2.2, 50],
];

const sauces = { tomato: food.tomatoShade, bbq: food.bbq };
const cheeses = {
  mozzarella: { melted: food.cheese, pool: food.cheesePool, toasted: food.cheeseToast },
  vegan: { melted: food.veganCheese, pool: food.cream, toasted: food.veganToast },
};

/** Draws the cuts between eight slices. */
const cuts = (reach: number) => {
  const slanting = short(reach * Math.SQRT1_2);
  return `M0-${reach}V${reach}M-${reach} 0H${reach}M-${slanting}-${slanting}L${slanting} ${slanting}M${slanting}-${slanting}L-${slanting} ${slanting}`;
};

/**
 * The number of pieces in each ring, from the crust inwards, and their size. The first entry is for a single topping,
 * the next one for two, and so on.
 */
const servings = [
  { rings: [10, 5, 1], size: 1.08 },
  { rings: [12, 6, 2], size: 1.02 },
  { rings: [15, 8, 2], size: 0.94 },
  { rings: [16, 9, 3], size: 0.9 },
] as const;

const ringRadii = [32.2, 17.5, 3] as const;

/** Returns a function that gives random numbers from -1 to 1. The same text always gives the same numbers. */
export function chances(text: string) {
  let state = [...text].reduce((sum, letter) => (sum * 43 + letter.charCodeAt(0)) % 0x7fffffff, 1);
  return () => {
    state = (state * 48271) % 0x7fffffff;
    return (2 * state) / 0x7fffffff - 1;
  };
}

/** Places toppings on a part of the pizza, with random deviations so that they look placed by hand. */
function lay(toppings: readonly Topping[], part: number, parts: number, chance: () => number) {
  const { rings, size } = servings[Math.min(toppings.length, servings.length) - 1] ?? servings[0];
  // If parts are kept separate, no piece lies across a cut.
  const isWhole = parts === 1;
  return rings.slice(0, isWhole ? 3 : 2).flatMap((pieces, ring) => {
    const count = Math.round(pieces / parts);
    const start = isWhole ? chance() * 180 : 90 + (part * 360) / parts;
    return Array.from({ length: count }, (_, i) => {
      const [x, y] = at(
        (ringRadii[ring] ?? 0) + chance() * 2.2,
        start + ((i + 0.5) * 360) / parts / count + chance() * 4,
      );
      // With more rotation, the shaded sides would face the light.
      const turn = chance() * 45;
      return { x, y, turn, size: size + chance() * 0.06, topping: toppings[(i + ring) % toppings.length] };
    });
  });
}

function scatter(parts: readonly (readonly Topping[])[], chance: () => number, grease: string) {
  const laid = parts.flatMap((toppings, part) =>
    toppings.length ? lay(toppings, part, parts.length, chance) : [],
  );
  const sunk = laid.map(({ x, y }) => `M${short(x + 0.7)} ${short(y + 1)}v.1`).join('');
  return (
    `<path d="${sunk}" stroke="${grease}" stroke-width="15" stroke-linecap="round"/>` +
    laid.map(({ topping, x, y, size, turn }) => topping && place(pieces[topping], x, y, size, turn)).join('')
  );
}

/** Dried herbs, which are scattered over the whole pizza. */
const herbs = Array.from({ length: 22 }, (_, i) => {
  const [x, y] = at(37 * Math.sqrt((i + 0.5) / 22), i * 137.5);
  return `M${short(x)} ${short(y)}l${short(1.6 * Math.cos(i * 2))} ${short(1.6 * Math.sin(i * 2))}`;
}).join('');

const filling = ({ sauce = 'tomato', cheese = 'mozzarella', toppings = [], parts = [toppings] }: Pizza) => {
  const { melted, pool, toasted } = cheeses[cheese];
  const chance = chances(parts.join(' '));
  const turned = () => `transform="rotate(${Math.round(chance() * 180)})"`;
  return [
    `<path d="${uneven(40.8, 0.3, 7)}" fill="${sauces[sauce]}"/>`,
    `<g ${turned()}><path d="${uneven(38.8, 0.9, 11)}" fill="${melted}"/>`,
    patches(pools, pool),
    patches(browned, mixed(melted, toasted, 0.45)),
    patches(browned, toasted, 0.5),
    `</g><path d="${cuts(39)}" stroke="${mixed(melted, toasted, 0.6)}" stroke-width="1"/>`,
    scatter(parts, chance, mixed(melted, toasted, 0.32)),
    `<path d="${herbs}" ${turned()} stroke="${food.green}" stroke-width="1.2" stroke-linecap="round"/>`,
  ].join('');
};

/** The blisters on the crust. */
const blisters = [8, 31, 63, 88, 127, 151, 186, 204, 243, 262, 301, 334].map((degrees, i): Patch => {
  const [x, y] = at(43.6 + (i % 3) * 0.8, degrees);
  return [
    Math.round(x * 10) / 10,
    Math.round(y * 10) / 10,
    1.2 + (i % 2) * 0.5,
    2.4 + ((i * 5) % 4) * 1.1,
    degrees,
  ];
});

const crust =
  `<circle cx="1.4" cy="2.4" r="47.6" fill="${palette.grey500}" fill-opacity=".16"/>` +
  `<path d="${uneven(47.2, 0.4, 5)}" fill="${food.crustShade}"/>` +
  `<path d="${uneven(45.8, 0.4, 5)}" fill="${food.crust}" transform="translate(-.8 -.9)"/>` +
  `<path d="M-42.5-14A44.7 44.7 0 0 1-8-44" stroke="${food.crustLight}" stroke-width="2.2" stroke-linecap="round"/>` +
  `<path d="${cuts(46)}" stroke="${food.crustShade}" stroke-width=".9"/>` +
  patches(blisters, food.crustBaked) +
  patches(
    blisters.filter((_, i) => i % 3 === 0),
    food.toast,
    0.5,
  );

/** Draws a pizza from above, 96 wide around 0, 0. */
export const pizza = (recipe: Pizza = { toppings: ['pepperoni'] }) => crust + filling(recipe);

/** Draws a pizza with different toppings on its left and right halves. */
export const halvesPizza = (...parts: readonly [left: readonly Topping[], right: readonly Topping[]]) =>
  `${pizza({ parts })}<path d="M0-41v82" stroke="${palette.white}" stroke-width="1.8"/>`;
