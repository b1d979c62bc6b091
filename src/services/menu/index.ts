import type { DeliveryType } from '@constants/delivery';
import { deviceRecord } from '@platform/storage';
import { isNumber, recordOf } from '@utils/shapes';
import type * as wire from '@wire/catalogue';
import { replaceToDeliveryType } from '../delivery/dispatchTypes';
import { api, lookUp } from '../http/clients';

/** Where an order is made, and how it gets to the customer. */
export interface Serving {
  storeId: number;
  type: DeliveryType;
}

const queryOf = ({ storeId, type }: Serving) => ({
  store_id: storeId,
  dispatch_method: replaceToDeliveryType(type),
});

/** How often each customer has been shown a prompt of the menu. */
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
  /** The recipe of a pizza, by the product's id. */
  getPizza: ({ id, storeId }: { id: number; storeId?: number }) =>
    api.get<wire.Recipe>(`/pizzas/${id}`, { store_id: storeId }, lookUp),

  pizzaCouponModal: timesShown('@Pizza:pizzaCouponModal'),
  shareWithFriendsModal: timesShown('@Share:shareWithFriends'),
};
