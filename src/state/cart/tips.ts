import { TIP_CONFIG_BY_COUNTRY, type TipOption } from '@constants/tips';
import type { RootState } from '../rootState';

const { breakPointPrice, tipRanges } = TIP_CONFIG_BY_COUNTRY;

/** Whether an option is shown as an amount, without its percentage. */
export const isFixedTip = ({ amount }: TipOption, subtotal: number) =>
  amount !== undefined && subtotal < breakPointPrice;

/**
 * The amount of a tip option, in whole units. For small carts an option has a fixed amount in place of its percentage.
 */
export const calculateTip = (subtotal: number, option: TipOption) => {
  const { amount = 0, percentage = 0 } = option;
  return isFixedTip(option, subtotal) ? amount : Math.trunc((subtotal * percentage) / 100);
};

/** The index of the chosen option: that of its percentage, or null if the customer typed an amount. */
export const chosenTipIndex = ({ cart }: RootState) =>
  tipRanges.findIndex(option =>
    cart.tipValue === null ? 'input' in option : option.percentage === cart.tipValue,
  );

/** The tip of the current order, if it can have one. A percentage follows the cart's prices. */
export const tipSelector = (state: RootState) => {
  const { tip, prices } = state.cart;
  const option = tipRanges[chosenTipIndex(state)];
  return !option || 'input' in option ? tip : calculateTip(prices.subtotal ?? 0, option);
};
