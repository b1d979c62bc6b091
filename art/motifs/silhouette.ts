import { slice } from './slice';
import { pieces, type Topping } from './toppings';

type Food = Topping | 'slice';

/** Returns a colour's brightness, from 0 to 1. */
const lightOf = (hex: string) =>
  [1, 3, 5].reduce((sum, at) => sum + Number.parseInt(hex.slice(at, at + 2), 16), 0) / 765;

const mostlyLight: ReadonlySet<Food> = new Set(['mushroom', 'onion', 'slice']);

/** Draws food in one colour, with its details in the background's colour. It is meant for backgrounds behind a text. */
export const silhouette = (food: Food, color: string, ground: string) =>
  (food === 'slice' ? slice() : pieces[food]).replace(/#[0-9a-f]{6}/gi, hex =>
    lightOf(hex) > 0.55 === mostlyLight.has(food) ? color : ground,
  );
