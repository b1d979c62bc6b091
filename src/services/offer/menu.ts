import { isPizza, productCategories } from '@constants/products';
import type { SideProduct } from '../models/cart';
import type { MenuEntry } from '../models/menu';
import { inVersions } from '../pizza/menuPizzas';
import type { OfferProduct, StepChoice } from './steps';

type Menu = readonly MenuEntry[];

/** Lists the sauces of the menu. */
export const getSauces = (menu: Menu) =>
  menu.filter(({ menuable }) => menuable.category === productCategories.SAUCE);

export const requiresSauce = ({ menuable }: OfferProduct) =>
  menuable.sideCategory === productCategories.SAUCE;

/** Lists the sauces for a product; empty if the product needs none. */
export const saucesFor = (menu: Menu, product: OfferProduct) =>
  requiresSauce(product) ? getSauces(menu) : [];

export const asSide = ({ menuableId, menuableType, menuable }: MenuEntry): SideProduct => ({
  menuableId,
  menuableType,
  name: menuable.name,
});

export const isAlcoholicDrink = (menu: Menu, { menuableType, menuable: { productId } }: OfferProduct) =>
  !isPizza(menuableType) && menu.some(({ menuable }) => menuable.isAlcohol && menuable.id === productId);

/** Converts a menu's pizza to the variants that an offer allows, priced by their surcharge. */
export const offeredPizza = (menu: Menu, { product, versions }: StepChoice): MenuEntry | undefined => {
  const entry = menu.find(
    ({ menuable, menuableType }) => isPizza(menuableType) && menuable.id === product.menuable.productId,
  );
  return entry && inVersions(entry, id => versions.find(({ menuableId }) => menuableId === id)?.delta);
};
