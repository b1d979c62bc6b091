import { DELIVERY_TYPES } from '@constants/delivery';
import type { Position } from '@platform/location';
import { deliveryService } from '@services/delivery';
import { normalizeAddress } from '@services/delivery/geocoding';
import { normalizeHotspot, normalizeStore } from '@services/delivery/normalizeStore';
import type { Address } from '@services/models/address';
import type { Dispatch, Thunk } from '../core/actions';
import { tellFailure } from '../dialog/failures';
import { deliveryFetches, deliverySlice } from './slice';

const { CLEAR_VALUE } = deliverySlice.actions;

export type Place = Position & Pick<Address, 'formattedAddress'>;

/** Clears the earlier search results, which belong to another address. */
const forgetting = (found: 'deliveryStore' | 'pointDeliveryStores' | 'stores') => ({
  withPostFailure: (dispatch: Dispatch) => dispatch(CLEAR_VALUE(found)),
});

const getDeliveryStore = ({ latitude, longitude, formattedAddress }: Place) =>
  deliveryFetches.GET_DELIVERY_STORES({
    service: deliveryService.getDeliveryStoreByLocation,
    payload: { latitude, longitude, formattedAddress },
    successSelector: ({ data }) => normalizeStore(data, DELIVERY_TYPES.KZ_DELIVERY),
    injections: forgetting('deliveryStore'),
  });

const getPointDelivery = ({ latitude, longitude }: Position) =>
  deliveryFetches.GET_POINT_DELIVERY_STORES({
    service: deliveryService.getPointDeliveryTypeByLocation,
    payload: { latitude, longitude },
    successSelector: ({ data }) => normalizeHotspot(data),
    injections: forgetting('pointDeliveryStores'),
  });

/** Searches for stores and public places near an address. Nothing is selected by that. */
export const searches = {
  getStoresList: ({ latitude = 0, longitude = 0 }: Partial<Position>) =>
    deliveryFetches.GET_LIST_STORES({
      service: deliveryService.getStoresList,
      payload: { latitude, longitude },
      successSelector: ({ data }) => (data.page ?? []).map(store => normalizeStore(store)),
      injections: forgetting('stores'),
    }),

  /** Searches for all ways of delivery to an address. */
  searchAround:
    (place: Place): Thunk<Promise<void>> =>
    async dispatch => {
      await Promise.all([
        dispatch(getPointDelivery(place)),
        dispatch(getDeliveryStore(place)),
        dispatch(searches.getStoresList(place)),
      ]);
    },

  /**
   * Finds the address at a position. Returns null if there is none or if the search fails, which is shown, and if the
   * customer no longer wants it.
   */
  getAddressByLocation:
    (position: Position, isAbandoned: () => boolean): Thunk<Promise<Address | null>> =>
    async (dispatch, getState) => {
      const answer = await dispatch(
        deliveryFetches.GET_ADDRESS_BY_LOCATION({
          service: deliveryService.getAddressByLocation,
          payload: position,
          successSelector: ({ data }) => normalizeAddress(data, position),
          isAbandoned,
        }),
      );
      dispatch(tellFailure(answer));
      return answer?.ok ? getState().delivery.address : null;
    },
};
