import { type DeliveryType, deliveryTypes } from '@constants/delivery';
import { build } from '@platform/build';
import { deviceRecord } from '@platform/storage';
import { isNumber, oneOf } from '@utils/shapes';
import type * as wire from '@wire/stores';
import { api, googleMapsApi } from '../http/clients';
import type { Store } from '../models/store';

interface Geocoding {
  results?: { formatted_address: string }[];
}

interface Position {
  latitude: number;
  longitude: number;
}

const storedType = deviceRecord('@Delivery:kz_delivery_type', oneOf(deliveryTypes));
const storedStore = deviceRecord('@Delivery:kz_store', isNumber);

/** The stores, and what the device keeps of where the last order went. It outlives a sign-out. */
export const deliveryService = {
  getStoreById: (id: number | string, dispatchMethod?: DeliveryType) =>
    api.get<wire.Store>(`/stores/${encodeURIComponent(id)}`, { dispatch_method: dispatchMethod }),

  /** The first result is the best. */
  getAddressByLocation: ({ latitude, longitude }: Position) =>
    googleMapsApi.get<Geocoding>('geocode/json', {
      latlng: `${latitude},${longitude}`,
      key: build.GOOGLE_MAPS_API_KEY,
    }),

  setDeliveryType: storedType.set,
  getDeliveryType: storedType.get,
  setStore: ({ id }: Store) => storedStore.set(id),
  getStore: storedStore.get,
};
