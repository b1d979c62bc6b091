import type { DeliveryType } from '@constants/delivery';
import { deviceRecord } from '@platform/storage';
import { isNumber, recordOf } from '@utils/shapes';
import type * as wire from '@wire/catalogue';
import { replaceToDeliveryType } from '../delivery/dispatchTypes';
import { api, lookUp } from '../http/clients';

/** The store that makes an order, and the way of delivery. */
export interface Serving {
  storeId: number;
  type: DeliveryType;
}

const queryOf = ({ storeId, type }: Serving) => ({
  store_id: storeId,
  dispatch_method: replaceToDeliveryType(type),
});

/** A record of how many times each customer has seen a prompt. */
const timesShown = (key: string) => deviceRecord(key, recordOf(isNumber));

export const menuService = {
  getMenu: (serving: Serving) => api.get<wire.MenuEntry[]>('/prices', queryOf(serving), lookUp),
  getBanners: (serving: Serving) =>
    api.get<wire.Banner[]>('/deal_pictures', { category: 'app', ...queryOf(serving) }, lookUp),
  getPromotions: (serving: Serving) =>
    api.get<wire.Promotion[]>('/offers/promotions', queryOf(serving), lookUp),
  getOffer: ({ offerId, ...serving }: Serving & { offerId: number }) =>
    api.get<wire.OfferDetail>(`/offers/${offerId}`, queryOf(serving), lookUp),
  getIngredients: ({ storeId }: Pick<Serving, 'storeId'>) =>
    api.get<wire.MenuIngredient[]>('/ingredients', { store_id: storeId }, lookUp),
  /** Loads a pizza's recipe by the product's id. */
  getPizza: ({ id, storeId }: { id: number; storeId?: number }) =>
    api.get<wire.Recipe>(`/pizzas/${id}`, { store_id: storeId }, lookUp),

  pizzaCouponModal: timesShown('@Pizza:pizzaCouponModal'),
  shareWithFriendsModal: timesShown('@Share:shareWithFriends'),
};
