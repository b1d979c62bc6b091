import { getMenuItemData } from '@services/cart/menuLines';
import { isOfferLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import type { OrderLine } from '@services/models/order';
import { useAppSelector } from '@state/hooks';
import { ItemDetail } from '.';

/** Replaces the names of a combo's products by their current ones. */
const asOnMenu = (line: OrderLine, menu: readonly MenuEntry[]): OrderLine =>
  isOfferLine(line)
    ? {
        ...line,
        groupProducts: line.groupProducts.map(product => ({ ...product, ...getMenuItemData(product, menu) })),
      }
    : line;

/** The details of a line in an order. */
export const OrderedItemDetail = ({ line }: { line: OrderLine }) => {
  const menu = useAppSelector(state => state.menu.menuList);
  return <ItemDetail line={asOnMenu(line, menu)} />;
};
