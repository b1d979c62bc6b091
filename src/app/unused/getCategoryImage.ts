import { pictures } from '@assets';
import { productCategories } from '@constants/products';

const images = {
  [productCategories.PIZZA]: pictures.ic_pizzas,
  [productCategories.DESSERT]: pictures.ic_dessert,
  [productCategories.DRINK]: pictures.ic_drink,
  [productCategories.SIDE]: pictures.ic_side,
  [productCategories.EXTRA]: pictures.ic_extras,
  [productCategories.OFFERS]: pictures.ic_promo,
};

/** Returns the icon of a menu's section. */
export const getCategoryImage = (category: keyof typeof images) => images[category];
