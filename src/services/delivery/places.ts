import { build } from '@platform/build';
import type { Place, Prediction } from '@wire/maps';
import { type ApiResponse, mapData } from '../http/response';
import type { Address } from '../models/address';
import { formatAddressByCountry, streetNumberOf } from './geocoding';
import { deliveryService } from './index';

/** A place that somebody has searched for and chosen. */
export interface PickedAddress extends Address {
  /** Whether a courier can find the door. */
  hasStreetNumber: boolean;
}

const formatAutocompleteRow = ({ place_id, description, structured_formatting }: Prediction) => ({
  placeId: place_id,
  description,
  mainText: structured_formatting.main_text,
  secondaryText: structured_formatting.secondary_text,
});

/** A place that a text may mean. */
export type AutocompleteRow = ReturnType<typeof formatAutocompleteRow>;

export const findPlaces = async (text: string): Promise<ApiResponse<readonly AutocompleteRow[]>> =>
  mapData(await deliveryService.getPredictions(text), ({ predictions = [] }) =>
    predictions.map(formatAutocompleteRow),
  );

/** What the map knows of a place; null where it lacks the position. */
export const getAddressDetails = (place: Partial<Place> = {}): PickedAddress | null => {
  if (!place.geometry) return null;
  const { lat, lng } = place.geometry.location;
  const streetNumber = streetNumberOf(place);
  return {
    textAddress: formatAddressByCountry(place.formatted_address),
    formattedAddress: place.formatted_address,
    latitude: lat,
    longitude: lng,
    streetNumber,
    hasStreetNumber: build.USE_PLACES_ADDRESS || Boolean(streetNumber),
  };
};

/** The place behind a suggestion. One without a position is as good as no answer. */
export const getPickedAddress = async ({
  placeId,
  description,
}: AutocompleteRow): Promise<ApiResponse<PickedAddress>> => {
  const answer = await deliveryService.getPlace(placeId);
  if (!answer.ok) return answer;
  const address = getAddressDetails(answer.data.result);
  if (!address) return { ok: false, problem: 'UNREADABLE_ANSWER' };
  return { ...answer, data: { ...address, textAddress: address.textAddress || description } };
};
