import { larder } from '../../art/motifs/larder';
import type { Pizza } from '../../art/motifs/pizza';
import { pieces, type Topping } from '../../art/motifs/toppings';
import type { IngredientKey } from '../data/structure/ingredients';

interface Ingredient {
  icon: string;
  /** The side of the square into which the icon fits. */
  span: number;
  /** How the ingredient looks on a pizza; absent if it can't be seen there. */
  layer?: Topping | Pick<Pizza, 'sauce'> | Pick<Pizza, 'cheese'>;
}

const whole = (icon: string, layer?: Ingredient['layer']): Ingredient => ({ icon, span: 21, layer });

/** A topping whose icon is a piece of it. Others can only be recognised by the whole food from which they are cut. */
const piece = (layer: Topping, span: number): Ingredient => ({ icon: pieces[layer], span, layer });

export const ingredientDrawings: Record<IngredientKey, Ingredient> = {
  'tomato-sauce': whole(larder.tomatoSauce, { sauce: 'tomato' }),
  'bbq-sauce': whole(larder.bbqSauce, { sauce: 'bbq' }),
  'normal-sauce': whole(larder.sauce),
  'extra-sauce': whole(larder.moreSauce),
  cheese: whole(larder.cheese, { cheese: 'mozzarella' }),
  'double-cheese': whole(larder.doubleCheese, { cheese: 'mozzarella' }),
  'vegan-cheese': whole(larder.veganCheese, { cheese: 'vegan' }),
  'pepperoni-slice': piece('pepperoni', 17),
  ham: piece('ham', 16),
  chicken: whole(larder.chicken, 'chicken'),
  bacon: piece('bacon', 19),
  chorizo: piece('chorizo', 17),
  mushroom: piece('mushroom', 18),
  olive: piece('olive', 14.5),
  onion: whole(larder.onion, 'onion'),
  pepper: piece('pepper', 19),
  jalapeno: piece('jalapeno', 14.5),
  pineapple: whole(larder.pineapple, 'pineapple'),
  'fresh-tomato': piece('tomato', 17.5),
  'blue-cheese': whole(larder.blueWedge, 'blueCheese'),
  shrimp: piece('shrimp', 18),
  'cured-ham': whole(larder.curedHam, 'curedHam'),
  'cream-cheese-shot': whole(larder.creamCheese, 'creamCheese'),
  uncut: whole(larder.uncut),
};

/** The layers of a recipe, from the base up. */
export function pizzaOf(recipe: readonly IngredientKey[]) {
  const toppings: Topping[] = [];
  const pizza: Pizza = {};
  for (const key of recipe) {
    const { layer } = ingredientDrawings[key];
    if (typeof layer === 'string') toppings.push(layer);
    else Object.assign(pizza, layer);
  }
  return { ...pizza, toppings };
}
