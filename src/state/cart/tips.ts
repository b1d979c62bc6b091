import { TIP_CONFIG_BY_COUNTRY, type TipOption } from '@constants/tips';
import type { RootState } from '../rootState';

const { breakPointPrice, tipRanges } = TIP_CONFIG_BY_COUNTRY;

/** Whether an option is told by its amount alone. */
export const isFixedTip = ({ amount }: TipOption, subtotal: number) =>
  amount !== undefined && subtotal < breakPointPrice;

/** What an option gives for a cart, in whole units: small ones get an amount instead of their share. */
export const calculateTip = (subtotal: number, option: TipOption) => {
  const { amount = 0, percentage = 0 } = option;
  return isFixedTip(option, subtotal) ? amount : Math.trunc((subtotal * percentage) / 100);
};

/** The place of the chosen option: its share, or null for an amount of the customer's own. */
export const chosenTipIndex = ({ cart }: RootState) =>
  tipRanges.findIndex(option =>
    cart.tipValue === null ? 'input' in option : option.percentage === cart.tipValue,
  );

/** The tip that goes with the order, where one can be given. A share follows the cart's prices. */
export const tipSelector = (state: RootState) => {
  const { tip, prices } = state.cart;
  const option = tipRanges[chosenTipIndex(state)];
  return !option || 'input' in option ? tip : calculateTip(prices.subtotal ?? 0, option);
};
