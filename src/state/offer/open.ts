import type { RouteName } from '@constants/routes';
import type { OfferLine } from '@services/models/cart';
import type { Promotion } from '@services/models/menu';
import { findPromoById, selectComboVariants } from '@services/offer/promotionVariants';
import type { Thunk } from '../core/actions';
import { navigate } from '../nav/actions';
import { focusedPath } from '../nav/navigators';
import type { ParamsOf } from '../nav/params';
import type { RootState } from '../rootState';
import { shouldShowOrderBuilder } from '../settings/switches';
import { getOffer } from './build';
import { availablePromotionsSelector } from './selectors';

type Builder = Extract<RouteName, 'OrderBuilder' | 'MakeYourOfferStep'>;

/** Opens the builder while the offer is still loading. */
export const openBuilder =
  (routeName: Builder, params: ParamsOf<Builder>): Thunk =>
  dispatch => {
    dispatch(getOffer(params));
    dispatch(navigate({ routeName, params }));
  };

const builderOf = (state: RootState): Builder =>
  shouldShowOrderBuilder(state) ? 'OrderBuilder' : 'MakeYourOfferStep';

/** Opens an offer in the builder. For a group, it is the offer that its card shows. */
export const openOffer =
  (promotion: Promotion): Thunk =>
  (dispatch, getState) => {
    const offerId = (selectComboVariants(promotion) ?? promotion).id;
    dispatch(openBuilder(builderOf(getState()), { offerId, title: promotion.name }));
  };

/** Opens one of the store's offers. Returns whether the customer can buy it. */
export const navigateToPromo =
  (id: number): Thunk<boolean> =>
  (dispatch, getState) => {
    const promotion = findPromoById(availablePromotionsSelector(getState()), id);
    if (promotion) dispatch(openOffer({ ...promotion, selectedPromotionVariantId: id }));
    return promotion !== undefined;
  };

/** Opens an offer of the cart in the builder. */
export const openOfferLine =
  (line: OfferLine): Thunk =>
  (dispatch, getState) => {
    const opener = focusedPath(getState().nav).at(-1)?.name;
    const { offerId, name: title } = line;
    dispatch(openBuilder(builderOf(getState()), { offerId, title, ofCart: { line, opener } }));
  };
