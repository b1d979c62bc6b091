import { build } from '@platform/build';
import type { Place, Prediction } from '@wire/maps';
import { type ApiResponse, mapData } from '../http/response';
import type { Address } from '../models/address';
import { formatAddressByCountry, streetNumberOf, streetOf } from './geocoding';
import { deliveryService } from './index';

/** An address that the customer has chosen from the search results. */
export interface PickedAddress extends Address {
  /** Whether the address has a street number, without which the courier can't find the door. */
  hasStreetNumber: boolean;
}

const formatAutocompleteRow = ({ place_id, description, structured_formatting }: Prediction) => ({
  placeId: place_id,
  description,
  mainText: structured_formatting.main_text,
  secondaryText: structured_formatting.secondary_text,
});

/** One suggestion of the address search. */
export type AutocompleteRow = ReturnType<typeof formatAutocompleteRow>;

export const findPlaces = async (text: string): Promise<ApiResponse<readonly AutocompleteRow[]>> =>
  mapData(await deliveryService.getPredictions(text), ({ predictions = [] }) =>
    predictions.map(formatAutocompleteRow),
  );

/** Converts the details of a place. Returns null if its position is missing. */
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

/**
 * Adds the street number that only the suggestion has: the map finds some doors, and then describes their street. Only a
 * number behind the street's last word is one: "Calle 50" is a street, and "Terminal 4" a place on another one.
 */
const withSuggestedNumber = (address: PickedAddress, street: string | undefined, row: AutocompleteRow) => {
  const { mainText, description } = row;
  const [, name = '', number] = /^(.*?),?\s(\d+(?:-\d+)?)$/.exec(mainText) ?? [];
  const lastWord = street?.split(' ').at(-1);
  if (address.streetNumber || !lastWord || !number || !name.endsWith(lastWord)) return address;
  return {
    ...address,
    textAddress: mainText,
    formattedAddress: description,
    streetNumber: number,
    hasStreetNumber: true,
  };
};

/** Loads the place behind a suggestion. A place without a position counts as a failure. */
export const getPickedAddress = async (row: AutocompleteRow): Promise<ApiResponse<PickedAddress>> => {
  const answer = await deliveryService.getPlace(row.placeId);
  if (!answer.ok) return answer;
  const { result = {} } = answer.data;
  const address = getAddressDetails(result);
  if (!address) return { ok: false, problem: 'UNREADABLE_ANSWER' };
  const textAddress = address.textAddress || row.description;
  return { ...answer, data: withSuggestedNumber({ ...address, textAddress }, streetOf(result), row) };
};
