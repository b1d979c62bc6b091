import { slice } from './slice';
import { pieces, type Topping } from './toppings';

type Food = Topping | 'slice';

/** The light of a colour, from 0 to 1. */
const lightOf = (hex: string) =>
  [1, 3, 5].reduce((sum, at) => sum + Number.parseInt(hex.slice(at, at + 2), 16), 0) / 765;

const mostlyLight: ReadonlySet<Food> = new Set(['mushroom', 'onion', 'slice']);

/** Food in one colour, its details in that of the ground: for grounds on which something else is to be read. */
export const silhouette = (food: Food, color: string, ground: string) =>
  (food === 'slice' ? slice() : pieces[food]).replace(/#[0-9a-f]{6}/gi, hex =>
    lightOf(hex) > 0.55 === mostlyLight.has(food) ? color : ground,
  );
