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
  /** The lines that are still available. */
  cartItems: readonly CartLine[];
}

export const orderDialogs = {
  /** Shows an order while it can be undone, and until another dialog shows its result. */
  creatingOrder: (order: Omit<CreatingOrderContent, 'onTrackCancelOrder'>): DialogDescriptor => ({
    dialogType: 'creatingOrder',
    dialogContent: {
      ...order,
      onTrackCancelOrder: () => appStore.dispatch(logEvent(EVENTS.ORDER_CANCELED)),
    },
  }),

  /** Lists the missing lines. The second button changes nothing. If no line is left, the order can't be repeated. */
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
