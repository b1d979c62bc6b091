import { isPizza, productCategories, productTypes } from '@constants/products';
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

/** Makes a menu's entry of a pizza as far as the offer describes it. */
const entryOf = ({ product, versions }: StepChoice): MenuEntry => {
  const { productId, name, description, category, foodType, pictures } = product.menuable;
  const about = { menuableType: productTypes.PIZZA, price: 0, priceCurrency: '' } as const;
  return {
    ...about,
    id: productId,
    menuableId: productId,
    menuable: { id: productId, name, description, category, foodType, pictures },
    variants: versions.map(({ menuableId, menuable }) => ({
      ...about,
      id: menuableId,
      menuableId,
      menuable,
    })),
  };
};

/**
 * Returns a pizza in the variants that an offer allows, priced by their surcharge. An offer can have pizzas that the
 * loaded menu doesn't list.
 */
export const offeredPizza = (menu: Menu, choice: StepChoice): MenuEntry => {
  const { product, versions } = choice;
  const listed = menu.find(
    ({ menuable, menuableType }) => isPizza(menuableType) && menuable.id === product.menuable.productId,
  );
  return inVersions(
    listed ?? entryOf(choice),
    id => versions.find(({ menuableId }) => menuableId === id)?.delta,
  );
};
