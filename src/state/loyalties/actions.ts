import { TYPE_PRODUCT } from '@constants/analytics';
import { loyaltyService } from '@services/loyalty';
import type { Reward } from '@services/models/loyalty';
import { keysToCamelCase } from '@utils/keyCase';
import { cartActions } from '../cart/actions';
import { loyaltiesFetches } from './slice';

const { GET_LOYALTIES, GET_LOYALTY_LEVELS } = loyaltiesFetches;

export const loyaltyActions = {
  /** Loads what the chosen store gives for points. */
  getLoyalties: () =>
    GET_LOYALTIES({
      service: loyaltyService.getLoyalties,
      payload: ({ delivery }) => delivery.selectedStore?.id,
      successSelector: ({ data }) => keysToCamelCase(data),
    }),

  getLoyaltyLevels: () =>
    GET_LOYALTY_LEVELS({
      service: loyaltyService.getLoyaltyLevels,
      payload: ({ auth }) => auth.currentUser?.externalId,
      successSelector: ({ data }) => keysToCamelCase(data),
    }),

  /** Puts one unit into the cart, to be paid with points. Tells whether it has come about. */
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
