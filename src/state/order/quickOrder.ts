import { comesLater } from '../core/comesLater';

/** Puts the customer's quick order into the cart; then shows the menu or, without it, the cart. */
export const quickOrderToCart = comesLater<[toMenu: boolean]>();
