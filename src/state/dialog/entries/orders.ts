import type { CartLine } from '@services/models/cart';
import { logEvent } from '../../analytics/actions';
import { EVENTS } from '../../analytics/events';
import { appStore } from '../../appStore';
import type {
  BlockedItemsContent,
  CreatingOrderContent,
  DynamicPricesContent,
  MissingItemsContent,
} from '../contents';
import type { DialogDescriptor } from '../types';

interface MissingItemsOptions extends MissingItemsContent {
  /** The lines that can still be ordered. */
  cartItems: readonly CartLine[];
}

export const orderDialogs = {
  /** For the time in which an order can be undone, and until its outcome shows another dialog. */
  creatingOrder: (order: Omit<CreatingOrderContent, 'onTrackCancelOrder'>): DialogDescriptor => ({
    dialogType: 'creatingOrder',
    dialogContent: {
      ...order,
      onTrackCancelOrder: () => appStore.dispatch(logEvent(EVENTS.ORDER_CANCELED)),
    },
  }),

  /** Denying changes nothing. An order of which nothing is left can't be repeated. */
  missingItems: ({ cartItems, ...content }: MissingItemsOptions): DialogDescriptor => {
    if (cartItems.length > 0) return { dialogType: 'missingItems', dialogContent: content };
    const { onAccept, ...rest } = content;
    return {
      dialogType: 'noItemsLeft',
      dialogContent: { ...rest, onAccept: content.type === 'repeatOrder' ? undefined : onAccept },
    };
  },

  blockedItems: (dialogContent: BlockedItemsContent): DialogDescriptor => ({
    dialogType: 'blockedItems',
    dialogContent,
  }),

  dynamicPrices: (dialogContent: DynamicPricesContent): DialogDescriptor => ({
    dialogType: 'dynamicPrices',
    dialogContent,
  }),
};
