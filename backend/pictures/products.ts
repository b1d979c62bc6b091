import { cheesecake, chocolateCake } from '../../art/motifs/desserts';
import { beer, cola, lemonade, water, wine } from '../../art/motifs/drinks';
import { food } from '../../art/motifs/food';
import { larder } from '../../art/motifs/larder';
import { halvesPizza, pizza, place } from '../../art/motifs/pizza';
import { dip, doughBalls, garlicBread, wedges, wings } from '../../art/motifs/sides';
import { palette } from '../../art/palette';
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

const pot = (sauce: string, light: string) => place(dip(sauce, light), 0, -12, 1.8);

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
  'garlic-sauce': pot(food.cream, food.greenLight),
  'grated-cheese': place(larder.cheese, 0, 0, 4.5),
  'bbq-dip': pot(food.bbq, food.chocolateTop),
  'ranch-dip': pot(palette.white, food.green),
  'honey-mustard-dip': pot(food.beer, food.cheeseLight),
};
