import type { ModifyPizzaContent } from '@state/dialog/contents';
import type { DialogDescriptor } from '@state/dialog/types';

export const pizzaDialogs = {
  /** Lets the customer change a pizza of the menu or of the cart. */
  modifyPizza: (dialogContent: ModifyPizzaContent): DialogDescriptor => ({
    dialogType: 'modifyPizzaV2',
    dialogContent,
  }),
};
