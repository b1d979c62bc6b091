import { pictures } from '@assets';
import { pizzaCategories, productCategories } from '@constants/products';

const images = new Map<string, number>([
  ...Object.values(pizzaCategories).map(category => [category, pictures.pizza_offer_background] as const),
  [productCategories.DESSERT, pictures.side_offer_background],
  [productCategories.SIDE, pictures.side_offer_background],
  [productCategories.EXTRA, pictures.side_offer_background],
  [productCategories.DRINK, pictures.drink_offer_background],
]);

/** Returns the background for a step that has no picture of its own. */
export const getStepBackgroundImage = (category = '') => images.get(category);
