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
}

type Side = 'left' | 'right';

/** A soft, uneven edge, as melted cheese has. */
function meltedEdge(radius: number, side?: Side) {
  const corners = 22;
  const from = side === 'left' ? 90 : -90;
  const reach = side ? 180 : 360;
  const count = side ? corners / 2 : corners;
  const control = Array.from({ length: count + 1 }, (_, i) =>
    at(radius + (i % 2 ? 1.9 : -1.1) + (i % 3 ? 0 : 0.8), from + (i * reach) / count),
  );
  const half = (i: number) => {
    const [a, b] = [control[i % control.length] ?? [0, 0], control[(i + 1) % control.length] ?? [0, 0]];
    return `${short((a[0] + b[0]) / 2)} ${short((a[1] + b[1]) / 2)}`;
  };
  const points = control.map(([x, y]) => `${short(x)} ${short(y)}`);
  if (side)
    return `M${points[0]}${points
      .slice(1, -1)
      .map((p, i) => `Q${p} ${i === count - 2 ? points[count] : half(i + 1)}`)
      .join('')}z`;
  points.pop();
  control.pop();
  return `M${half(count - 1)}${points.map((p, i) => `Q${p} ${half(i)}`).join('')}z`;
}

/** Places for pieces, so that each topping comes round evenly and none lies on another. */
function spots(kinds: number, side?: Side) {
  const outer = kinds > 2 ? Math.max(12, kinds * 3) : kinds === 2 ? 10 : 7;
  const inner = kinds > 2 ? kinds * 2 : kinds === 2 ? 4 : 3;
  const rings = [
    { count: side ? outer + (outer % 2) : outer, radius: kinds > 2 ? 30.5 : 29, turn: side ? 0.5 : 0.2 },
    { count: side ? inner + (inner % 2) : inner, radius: kinds > 2 ? 15 : 12, turn: side ? 0.5 : 0 },
  ];
  return rings
    .flatMap(({ count, radius, turn }) =>
      Array.from({ length: count }, (_, i) => {
        const [x, y] = at(radius, -90 + ((i + turn) * 360) / count);
        return { x, y, kind: i % kinds, turn: (i * 137 + radius * 7) % 360 };
      }),
    )
    .filter(({ x }) => within(side, x));
}

const sauces = { tomato: food.tomato, bbq: food.bbq };
const cheeses = {
  mozzarella: { melted: food.cheese, light: food.cheeseLight, toasted: food.cheeseShade },
  vegan: { melted: food.veganCheese, light: food.cream, toasted: food.cheeseLight },
};

const within = (side: Side | undefined, x: number) => !side || (side === 'left' ? x < 0 : x > 0);

const lightPatches = [
  [-20, -17, 7, 4.5],
  [19, -9, 5, 3.5],
  [-7, 22, 6, 3.5],
  [22, 17, 4.5, 3],
] as const;
const toastedPatches = [
  [-4, -30, 3.4, 2.2],
  [-29, 4, 2.4, 3.4],
  [8, 8, 3, 2.2],
  [30, -4, 2.2, 3],
  [9, 32, 3.2, 2],
  [-18, 27, 2.6, 2],
] as const;

const wholeSauce = '<circle r="39.5"';
const halfSauce = {
  left: '<path d="M0-39.5A39.5 39.5 0 0 0 0 39.5z"',
  right: '<path d="M0-39.5A39.5 39.5 0 0 1 0 39.5z"',
};

/** Through the cheese, into eight slices. */
const cuts = {
  whole: 'M0-37v74M-37 0h74M-26-26l52 52M26-26l-52 52',
  left: 'M0 0h-37M0 0l-26-26M0 0l-26 26',
  right: 'M0 0h37M0 0l26-26M0 0l26 26',
};

/** Some pieces are larger than others. */
const pieceSize = (topping: Topping, kinds: number) =>
  (kinds > 2 ? 0.78 : kinds === 2 ? 0.92 : 1.08) * (topping === 'shrimp' ? 0.8 : 1);

function filling({ sauce = 'tomato', cheese = 'mozzarella', toppings = [] }: Pizza, side?: Side) {
  const { melted, light, toasted } = cheeses[cheese];
  const patches = (places: readonly (readonly [number, number, number, number])[], color: string) =>
    `<g fill="${color}">${places
      .filter(([x]) => within(side, x))
      .map(([x, y, rx, ry]) => `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"/>`)
      .join('')}</g>`;
  return [
    `${side ? halfSauce[side] : wholeSauce} fill="${sauces[sauce]}"/>`,
    `<path d="${meltedEdge(36.5, side)}" fill="${melted}"/>`,
    patches(lightPatches, light),
    patches(toastedPatches, toasted),
    `<path d="${cuts[side ?? 'whole']}" stroke="${toasted}" stroke-width="1.4"/>`,
    ...(toppings.length ? spots(toppings.length, side) : []).map(({ x, y, kind, turn }) => {
      const topping = toppings[kind];
      return topping ? place(pieces[topping], x, y, pieceSize(topping, toppings.length), turn) : '';
    }),
  ].join('');
}

const toast = [14, 66, 108, 196, 240, 294].map(from => {
  const [[x, y], [toX, toY]] = [at(43.5, from), at(43.5, from + 14)];
  return `M${short(x)} ${short(y)}A43.5 43.5 0 0 1 ${short(toX)} ${short(toY)}`;
});

const crust =
  `<circle r="48" fill="${food.crustShade}"/><circle cx="-1" cy="-1" r="46.5" fill="${food.crust}"/>` +
  `<path d="M0-47v94M-47 0h94M-33-33l66 66M33-33l-66 66" stroke="${food.crustShade}" stroke-width="1.4"/>` +
  `<path d="${toast.join('')}" stroke="${food.toast}" stroke-width="2.5" stroke-linecap="round" fill="none"/>`;

/** From above, 96 wide around 0, 0. */
export const pizza = (recipe: Pizza = { toppings: ['pepperoni'] }) => crust + filling(recipe);

export const halvesPizza = (left: Pizza, right: Pizza) =>
  `${crust}${filling(left, 'left')}${filling(right, 'right')}<path d="M0-39.5v79" stroke="${food.cream}" stroke-width="2.5"/>`;
