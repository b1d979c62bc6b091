import { isPizza } from '@constants/products';
import type { MenuEntry } from '../models/menu';

/**
 * Finds a product on the menu by its id and type. The type is needed because a pizza and another product can have the
 * same id.
 */
export const findItemById = (menu: readonly MenuEntry[], id: number | undefined, type?: string) =>
  menu.find(
    ({ menuableId, menuableType }) =>
      menuableId === id && (type === undefined || isPizza(menuableType) === isPizza(type)),
  );
