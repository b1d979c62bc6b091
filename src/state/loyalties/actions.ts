/*
 * Loads the rewards and levels of the points programme, and puts rewards into the cart. The loads
 * take their payload from the state, so callers don't pass the store or the customer. Redeeming
 * drops the reward's own id and price in points, and leaves the rest to the cart's action for
 * adding items.
 */
import { TYPE_PRODUCT } from '@constants/analytics';
import { loyaltyService } from '@services/loyalty';
import type { Reward } from '@services/models/loyalty';
import { keysToCamelCase } from '@utils/keyCase';
import { cartActions } from '../cart/actions';
import { loyaltiesFetches } from './slice';

const { GET_LOYALTIES, GET_LOYALTY_LEVELS } = loyaltiesFetches;

export const loyaltyActions = {
  /** Loads the products that the chosen store sells for points. */
  getLoyalties: () =>
    GET_LOYALTIES({
      service: loyaltyService.getLoyalties,
      // Gives undefined while no store is chosen.
      payload: ({ delivery }) => delivery.selectedStore?.id,
      successSelector: ({ data }) => keysToCamelCase(data),
    }),

  getLoyaltyLevels: () =>
    GET_LOYALTY_LEVELS({
      service: loyaltyService.getLoyaltyLevels,
      payload: ({ auth }) => auth.currentUser?.externalId,
      successSelector: ({ data }) => keysToCamelCase(data),
    }),

  /** Adds one unit to the cart, paid with points. Returns whether that succeeded. */
  redeemLoyalty: ({ points: _, id: __, productId, productName, ...product }: Reward) =>
    cartActions.addCartItem(
      {
        ...product,
        name: productName || product.name || '',
        productMenuableId: productId,
        quantity: 1,
        withLoyalty: true,
      },
      TYPE_PRODUCT.ZOREDEVUVODI,
    ),
};
