import type { ModifyPizzaContent } from '../contents';
import type { DialogDescriptor } from '../types';

export const pizzaDialogs = {
  /** A pizza of the menu, or one of the cart to be changed. */
  modifyPizza: (dialogContent: ModifyPizzaContent): DialogDescriptor => ({
    dialogType: 'modifyPizzaV2',
    dialogContent,
  }),
};
