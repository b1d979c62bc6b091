import { larder } from '../../art/motifs/larder';
import type { Pizza } from '../../art/motifs/pizza';
import { pieces, type Topping } from '../../art/motifs/toppings';
import type { IngredientKey } from '../data/structure/ingredients';

interface Ingredient {
  icon: string;
  /** How the ingredient looks on a pizza; absent if it can't be seen there. */
  layer?: Topping | Pick<Pizza, 'sauce'> | Pick<Pizza, 'cheese'>;
}

/** Some toppings can only be recognised on a pizza. Their icon shows the whole food from which they are cut. */
const topping = (layer: Topping, icon: string = pieces[layer]): Ingredient => ({ icon, layer });

export const ingredientDrawings: Record<IngredientKey, Ingredient> = {
  'tomato-sauce': { icon: larder.tomatoSauce, layer: { sauce: 'tomato' } },
  'bbq-sauce': { icon: larder.bbqSauce, layer: { sauce: 'bbq' } },
  'normal-sauce': { icon: larder.sauce },
  'extra-sauce': { icon: larder.moreSauce },
  cheese: { icon: larder.cheese, layer: { cheese: 'mozzarella' } },
  'double-cheese': { icon: larder.doubleCheese, layer: { cheese: 'mozzarella' } },
  'vegan-cheese': { icon: larder.veganCheese, layer: { cheese: 'vegan' } },
  'pepperoni-slice': topping('pepperoni'),
  ham: topping('ham'),
  chicken: topping('chicken', larder.chicken),
  bacon: topping('bacon'),
  chorizo: topping('chorizo'),
  mushroom: topping('mushroom'),
  olive: topping('olive'),
  onion: topping('onion', larder.onion),
  pepper: topping('pepper'),
  jalapeno: topping('jalapeno'),
  pineapple: topping('pineapple', larder.pineapple),
  'fresh-tomato': topping('tomato'),
  'blue-cheese': topping('blueCheese', larder.blueWedge),
  shrimp: topping('shrimp'),
  'cured-ham': topping('curedHam', larder.curedHam),
  'cream-cheese-shot': topping('creamCheese', larder.creamCheese),
  uncut: { icon: larder.uncut },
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
