import { cheesecake, chocolateCake } from '../../art/motifs/desserts';
import { beer, cola, lemonade, water, wine } from '../../art/motifs/drinks';
import { food } from '../../art/motifs/food';
import { bowl, garlic, larder } from '../../art/motifs/larder';
import { halvesPizza, pizza } from '../../art/motifs/pizza';
import { doughBalls, garlicBread, wedges, wings } from '../../art/motifs/sides';
import { pieces } from '../../art/motifs/toppings';
import { place } from '../../art/svg';
import type { ComplementKey } from '../data/structure/complements';
import type { PizzaKey } from '../data/structure/pizzas';
import { pizzas } from '../data/structure/pizzas';
import { pizzaOf } from './ingredients';

const recipes = new Map(pizzas.map(({ key, recipe }) => [key, pizzaOf(recipe)]));

/** Around 0, 0 and 96 wide. */
export function drawPizza(key: PizzaKey) {
  if (key === 'halves') return halvesPizza(pizzaOf(['pepperoni-slice']), pizzaOf(['mushroom', 'pepper']));
  if (key === 'your-own')
    return pizza(pizzaOf(['pepperoni-slice', 'olive', 'pepper', 'mushroom', 'fresh-tomato', 'pineapple']));
  return pizza(recipes.get(key));
}

/** What is dipped into, in a bowl of the size of other dishes. */
const pot = (sauce: string, light: string) => place(bowl(sauce, light), 0, -2, 4.6);

/** Around 0, 0 and about 92 wide or high. */
export const complementDrawings: Record<ComplementKey, string> = {
  'garlic-bread': garlicBread,
  wings,
  'dough-balls': doughBalls,
  wedges,
  cola,
  beer,
  water,
  lemonade,
  wine,
  'chocolate-cake': chocolateCake,
  cheesecake,
  'garlic-sauce': pot(food.cream, food.creamTop) + place(garlic, 29, 26, 1.9, 12),
  'grated-cheese': place(larder.cheese, 0, 0, 4.5),
  'bbq-dip': pot(food.bbq, food.chocolateTop),
  'ranch-dip': pot(food.cream, food.creamTop) + place(pieces.basil, 12, -14, 1.4),
  'honey-mustard-dip': pot(food.beer, food.cheeseLight),
};
