import { food } from './food';
import { pieces, type Topping } from './toppings';

const short = (value: number) => String(Math.round(value * 10) / 10);

/** Moves, turns and scales a fragment that is drawn around 0, 0. */
export const place = (fragment: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g transform="translate(${short(x)} ${short(y)})${turn ? ` rotate(${Math.round(turn)})` : ''}${
    scale === 1 ? '' : ` scale(${Math.round(scale * 100) / 100})`
  }">${fragment}</g>`;

const at = (radius: number, degrees: number) => {
  const angle = (degrees * Math.PI) / 180;
  return [radius * Math.cos(angle), radius * Math.sin(angle)] as const;
};

export interface Pizza {
  sauce?: 'tomato' | 'bbq' | 'none';
  cheese?: 'mozzarella' | 'vegan' | 'none';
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
    .filter(({ x }) => !side || (side === 'left' ? x < 0 : x > 0));
}

const sauces = { tomato: food.tomato, bbq: food.bbq, none: undefined };
const cheeses = { mozzarella: food.cheese, vegan: food.veganCheese, none: undefined };

function filling({ sauce = 'tomato', cheese = 'mozzarella', toppings = [] }: Pizza, side?: Side) {
  const half =
    side && (side === 'left' ? 'M0-39.5A39.5 39.5 0 0 0 0 39.5z' : 'M0-39.5A39.5 39.5 0 0 1 0 39.5z');
  const sauced = sauces[sauce];
  const cheesed = cheeses[cheese];
  const scale = toppings.length > 2 ? 0.78 : toppings.length === 2 ? 0.92 : 1.08;
  return (
    [
      sauced && (half ? `<path d="${half}" fill="${sauced}"/>` : `<circle r="39.5" fill="${sauced}"/>`),
      cheesed && `<path d="${meltedEdge(36.5, side)}" fill="${cheesed}"/>`,
      cheesed &&
        [
          [-20, -17, 7, 4.5],
          [19, -9, 5, 3.5],
          [-7, 22, 6, 3.5],
          [22, 17, 4.5, 3],
        ]
          .filter(([x = 0]) => !side || (side === 'left' ? x < 0 : x > 0))
          .map(
            ([x, y, a, b]) => `<ellipse cx="${x}" cy="${y}" rx="${a}" ry="${b}" fill="${food.cheeseLight}"/>`,
          )
          .join(''),
    ]
      .filter(Boolean)
      .join('') +
    (toppings.length
      ? spots(toppings.length, side)
          .map(({ x, y, kind, turn }) => {
            const topping = toppings[kind];
            return topping
              ? place(pieces[topping], x, y, scale * (topping === 'shrimp' ? 0.8 : 1), turn)
              : '';
          })
          .join('')
      : '')
  );
}

const crust =
  `<circle r="48" fill="${food.crustShade}"/><circle cx="-1" cy="-1" r="46.5" fill="${food.crust}"/>` +
  `<path d="${[20, 75, 130, 195, 250, 305]
    .map(from => {
      const [a, b] = [at(43.5, from), at(43.5, from + 14)];
      return `M${short(a[0])} ${short(a[1])}A43.5 43.5 0 0 1 ${short(b[0])} ${short(b[1])}`;
    })
    .join('')}" stroke="${food.toast}" stroke-width="2.5" stroke-linecap="round" fill="none"/>`;

/** From above, 96 wide around 0, 0. */
export const pizza = (recipe: Pizza = { toppings: ['pepperoni'] }) => crust + filling(recipe);

export const halvesPizza = (left: Pizza, right: Pizza) =>
  `${crust}${filling(left, 'left')}${filling(right, 'right')}<path d="M0-39.5v79" stroke="${food.cream}" stroke-width="2.5"/>`;
