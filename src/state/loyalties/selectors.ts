import type { RootState } from '../rootState';

/** The whole points that paying the cart earns. */
export const pointsSelector = ({ cart, settings }: RootState) =>
  Math.trunc(cart.prices.total * (settings.orderSettings.pointsConvertFactor ?? 0));
