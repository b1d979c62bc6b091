import { cheesecake, chocolateCake } from '../../art/motifs/desserts';
import { bbqDip, garlicDip, honeyMustardDip, ranchDip } from '../../art/motifs/dips';
import { beer, cola, lemonade, water, wine } from '../../art/motifs/drinks';
import { larder } from '../../art/motifs/larder';
import { halvesPizza, pizza } from '../../art/motifs/pizza';
import { doughBalls, garlicBread, wedges, wings } from '../../art/motifs/sides';
import { place } from '../../art/svg';
import type { ComplementKey } from '../data/structure/complements';
import type { PizzaKey } from '../data/structure/pizzas';
import { pizzas } from '../data/structure/pizzas';
import { pizzaOf } from './ingredients';

const recipes = new Map(pizzas.map(({ key, recipe }) => [key, pizzaOf(recipe)]));

/** Draws a pizza, 96 wide around 0, 0. */
export function drawPizza(key: PizzaKey) {
  if (key === 'halves') return halvesPizza(['pepperoni'], ['mushroom', 'pepper']);
  const recipe = recipes.get(key);
  return pizza(
    key === 'four-seasons' ? { ...recipe, parts: recipe?.toppings.map(topping => [topping]) } : recipe,
  );
}

/** The drawings of all other products, about 92 wide or high around 0, 0. */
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
  'garlic-sauce': garlicDip,
  'grated-cheese': place(larder.cheese, 0, 0, 4.5),
  'bbq-dip': bbqDip,
  'ranch-dip': ranchDip,
  'honey-mustard-dip': honeyMustardDip,
};
