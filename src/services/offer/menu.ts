import { isPizza, productCategories, productTypes } from '@constants/products';
import type { SideProduct } from '../models/cart';
import type { MenuEntry } from '../models/menu';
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

/**
 * Returns a pizza in the variants that an offer allows, priced by their surcharge. The loaded menu adds what it knows of
 * them, but may not list them all.
 */
export const offeredPizza = (menu: Menu, { product, versions }: StepChoice): MenuEntry => {
  const { productId, ...menuable } = product.menuable;
  const listed = menu.find(entry => isPizza(entry.menuableType) && entry.menuable.id === productId);
  const entry: MenuEntry = {
    id: productId,
    menuableId: productId,
    menuableType: productTypes.PIZZA,
    menuable: { ...menuable, id: productId },
    price: 0,
    priceCurrency: '',
    ...listed,
  };
  const factsOf = (id: number) => listed?.variants?.find(({ menuableId }) => menuableId === id)?.menuable;
  const variants = versions.map(({ delta, ...version }) => ({
    ...version,
    menuable: { ...version.menuable, ...factsOf(version.menuableId), hidden: false },
    price: delta,
    priceCurrency: entry.priceCurrency,
  }));
  return { ...entry, variants };
};
