import { getMenuItemData } from '@services/cart/menuLines';
import { isOfferLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import type { OrderLine } from '@services/models/order';
import { useAppSelector } from '@state/hooks';
import { ItemDetail } from '.';

/** A combo names its products as the menu does now. */
const asOnMenu = (line: OrderLine, menu: readonly MenuEntry[]): OrderLine =>
  isOfferLine(line)
    ? {
        ...line,
        groupProducts: line.groupProducts.map(product => ({ ...product, ...getMenuItemData(product, menu) })),
      }
    : line;

/** The same for a line of an order. */
export const OrderedItemDetail = ({ line }: { line: OrderLine }) => {
  const menu = useAppSelector(state => state.menu.menuList);
  return <ItemDetail line={asOnMenu(line, menu)} />;
};
