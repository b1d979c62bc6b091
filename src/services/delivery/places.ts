import { build } from '@platform/build';
import type { Prediction } from '@wire/maps';
import type { Address } from '../models/address';
import { formatAddressByCountry, streetNumberOf } from './geocoding';
import { deliveryService } from './index';

/** A place that somebody has searched for and chosen. */
export interface PickedAddress extends Address {
  /** Whether a courier can find the door. */
  hasStreetNumber: boolean;
}

export const findPlaces = async (text: string): Promise<readonly Prediction[]> => {
  const answer = await deliveryService.getPredictions(text);
  return (answer.ok && answer.data.predictions) || [];
};

/** The place behind a suggestion; null where it can't be had. */
export const getPickedAddress = async ({
  place_id,
  description,
}: Prediction): Promise<PickedAddress | null> => {
  const answer = await deliveryService.getPlace(place_id);
  const place = answer.ok ? answer.data.result : undefined;
  if (!place?.geometry) return null;
  const { lat, lng } = place.geometry.location;
  const streetNumber = streetNumberOf(place);
  return {
    textAddress: formatAddressByCountry(place.formatted_address) || description,
    formattedAddress: place.formatted_address,
    latitude: lat,
    longitude: lng,
    streetNumber,
    hasStreetNumber: build.USE_PLACES_ADDRESS || Boolean(streetNumber),
  };
};
