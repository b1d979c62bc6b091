import { DELIVERY_TYPES } from '@constants/delivery';
import { links } from '@platform/links';
import { authService } from '@services/auth';
import { deliveryService } from '@services/delivery';
import { normalizeStore } from '@services/delivery/normalizeStore';
import { inTime } from '@services/http/inTime';
import { isRefusal } from '@services/http/response';
import { strings } from '@translations/home';
import type * as wire from '@wire/stores';
import type { Thunk } from '../core/actions';
import { messageOf, showFailure } from '../dialog/failures';
import { showHome } from '../nav/resets';
import { isPayingSelector } from '../payment/selectors';
import { placeOf } from './actions';
import { changeDelivery } from './changeDelivery';
import { choosing } from './choosing';
import { getKeptTime } from './schedule';

const { IN_STORE, KZ_DELIVERY } = DELIVERY_TYPES;

const fail =
  (message: string): Thunk =>
  dispatch => {
    dispatch(showHome());
    dispatch(showFailure(message));
  };

/** Tells the customer that the linked store can't be chosen. A reloaded page doesn't ask for it again. */
const failForGood = (): Thunk => dispatch => {
  links.forgetInitial();
  dispatch(fail(strings.STORE_DOES_NOT_EXIST()));
};

/** Whether customers can collect orders at the store. A kitchen that only delivers has no hours for that. */
const servesVisitors = ({ business_hours: hours = [] }: Partial<wire.Store>) =>
  hours.length === 0 || hours.some(({ dispatch_method }) => dispatch_method === IN_STORE);

/** The customer's own address, if the store delivers there by the choice that the device has stored. */
const addressServedBy = async (storeId: number) => {
  const [ownStoreId, type, address] = await Promise.all([
    deliveryService.getStore(),
    deliveryService.getDeliveryType(),
    authService.getActiveAddress(),
  ]);
  return ownStoreId === storeId && type === KZ_DELIVERY ? address : null;
};

/**
 * Opens the menu of a store from a link, to collect the order there. The next start restores the customer's own store.
 * If the linked store is already chosen, or is the customer's own, the way of delivery remains.
 */
export const goToStore =
  (id: string | undefined, show: Thunk): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (id === undefined) return dispatch(failForGood());
    const { auth, delivery } = getState();
    if (auth.activeAddress.textAddress && delivery.selectedStore?.id === Number(id)) return dispatch(show);
    const isOutdated = dispatch(choosing());
    const answer = await inTime(deliveryService.getStoreById(id));
    // Like a link that arrives during a payment, one whose store arrives then is ignored.
    if (isOutdated() || isPayingSelector(getState())) return;
    if (!answer.ok) return dispatch(isRefusal(answer.problem) ? failForGood() : fail(messageOf(answer)));
    const address = await addressServedBy(Number(id));
    if (address) {
      const choice = { store: normalizeStore(answer.data, KZ_DELIVERY), type: KZ_DELIVERY };
      return dispatch(changeDelivery({ choice, address, schedule: await getKeptTime() }, show));
    }
    if (!servesVisitors(answer.data)) return dispatch(failForGood());
    const store = normalizeStore(answer.data, IN_STORE);
    const choice = { store, type: IN_STORE };
    await dispatch(changeDelivery({ choice, address: placeOf(store), schedule: null, isForNow: true }, show));
  };
