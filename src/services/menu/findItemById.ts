import { isPizza } from '@constants/products';
import type { MenuEntry } from '../models/menu';

/** The menu's entry of a product. A pizza may have the id of another product, so the type tells them apart. */
export const findItemById = (menu: readonly MenuEntry[], id: number | undefined, type?: string) =>
  menu.find(
    ({ menuableId, menuableType }) =>
      menuableId === id && (type === undefined || isPizza(menuableType) === isPizza(type)),
  );
