import { type DeliveryType, deliveryTypes } from '@constants/delivery';
import { placesAutocompleteConfig } from '@constants/places';
import type { Position } from '@platform/location';
import { deviceRecord } from '@platform/storage';
import { isNumber, isText, oneOf, withFields } from '@utils/shapes';
import type { Autocompletion, Geocoding, PlaceDetails } from '@wire/maps';
import type * as wire from '@wire/stores';
import { api, googleMapsApi, lookUp } from '../http/clients';
import type { ApiResponse } from '../http/response';
import type { PointChoice, PublicSpace, Schedule } from '../models/delivery';
import type { Store } from '../models/store';

const isPoint = withFields<PointChoice>({
  type: oneOf(['hotspot', 'ziduruvar'] as const),
  store: withFields<PublicSpace>({
    id: isNumber,
    name: isText,
    stores: (value): value is Store[] => Array.isArray(value) && value.length > 0,
  }),
});

/** On the device, days and times are texts. */
const isSchedule = withFields<Schedule>({
  scheduledDeliveryDay: withFields<Schedule['scheduledDeliveryDay']>({ date: isText }),
  scheduledDeliveryTime: withFields<Schedule['scheduledDeliveryTime']>({ startTime: isText, format: isText }),
});

const storedType = deviceRecord('@Delivery:kz_delivery_type', oneOf(deliveryTypes));
const storedStore = deviceRecord('@Delivery:kz_store', isNumber);
const storedPoint = deviceRecord('@Delivery:kz_hotspot_store', isPoint);
const storedTime = deviceRecord<Schedule | null>('@Delivery:time', isSchedule);

const { query, placesDetailsQuery } = placesAutocompleteConfig;

/**
 * Asks the map. It answers 200 even if it refuses, for example because too much was asked: only its status shows that.
 */
const askMap = async <Body extends { status?: string }>(
  path: string,
  question: Record<string, string>,
): Promise<ApiResponse<Body>> => {
  const answer = await googleMapsApi.get<Body>(path, { ...question, key: query.key });
  const isRefused = answer.ok && !['OK', 'ZERO_RESULTS'].includes(answer.data.status ?? 'OK');
  return isRefused ? { ok: false, problem: 'SERVER_ERROR' } : answer;
};

/** The calls about stores and addresses, and the device's records of the last delivery. These survive a sign-out. */
export const deliveryService = {
  getStoresList: ({ latitude, longitude }: Position) =>
    api.get<{ page?: wire.Store[] }>('/stores', { latitude, longitude }, lookUp),
  getStoreById: (id: number | string, dispatchMethod?: DeliveryType) =>
    api.get<wire.Store>(`/stores/${encodeURIComponent(id)}`, { dispatch_method: dispatchMethod }, lookUp),
  /** Finds the store that delivers to a position. The call is refused if there is none. */
  getDeliveryStoreByLocation: ({
    latitude,
    longitude,
    formattedAddress,
  }: Position & { formattedAddress?: string }) =>
    api.get<wire.Store>(
      '/stores/delivery',
      { formatted_address: formattedAddress, latitude, longitude },
      lookUp,
    ),
  getPointDeliveryTypeByLocation: ({ latitude, longitude }: Position) =>
    api.get<{ pickup_stores?: wire.Store[]; public_spaces?: wire.PublicSpace[] }>(
      '/pickup_places/near_me',
      { latitude, longitude },
      lookUp,
    ),

  /** Finds the addresses at a position, best match first. */
  getAddressByLocation: ({ latitude, longitude }: Position) =>
    askMap<Partial<Geocoding>>('geocode/json', { latlng: `${latitude},${longitude}` }),
  getPredictions: (input: string) =>
    askMap<Partial<Autocompletion>>('place/autocomplete/json', { input, ...query }),
  getPlace: (placeId: string) =>
    askMap<Partial<PlaceDetails>>('place/details/json', { place_id: placeId, ...placesDetailsQuery }),

  setDeliveryType: storedType.set,
  getDeliveryType: storedType.get,
  setStore: ({ id }: Pick<Store, 'id'>) => storedStore.set(id),
  getStore: storedStore.get,
  setPointDeliveryType: storedPoint.set,
  getPointDeliveryType: storedPoint.get,
  /** The time of a scheduled order; null for as soon as possible. */
  setDeliveryTime: storedTime.set,
  getDeliveryTime: storedTime.get,
};
