import { BUILD_COUNTRY } from '@constants/countries';
import type { Position } from '@platform/location';
import type { Geocoding, Place } from '@wire/maps';
import type { Address } from '../models/address';

/** Converts a position to numbers. The backend sends some positions as texts. */
export const formatLocation = ({
  latitude,
  longitude,
}: Record<keyof Position, string | number>): Position => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

/** How many parts of an address customers see. Commas separate the parts. */
const SHOWN_PARTS = BUILD_COUNTRY === 'es' ? 2 : 1;

/** Shortens an address to what people in this country write, without the town. */
export const formatAddressByCountry = (text = '') => text.split(',').slice(0, SHOWN_PARTS).join('');

const partOf = ({ address_components = [] }: Partial<Place>, type: string) =>
  address_components.find(({ types }) => types.includes(type));

export const streetNumberOf = (place: Partial<Place>) => partOf(place, 'street_number')?.long_name;

export const streetOf = (place: Partial<Place>) => partOf(place, 'route')?.long_name;

const getFormattedAddress = (place: Place) => {
  const [route, number, locality] = ['route', 'street_number', 'locality'].map(
    type => partOf(place, type)?.short_name ?? '',
  );
  return `${route} ${number}, ${locality}`;
};

const hasStreet = (place: Place) => partOf(place, 'route') !== undefined;

/**
 * Returns the text of a found place. Costa Rican addresses describe the way, so they aren't shortened. A park or a
 * square only has a name.
 */
const getFormatAddressByLocation = (place: Place) => {
  if (BUILD_COUNTRY === 'cr') return place.formatted_address;
  return formatAddressByCountry(
    hasStreet(place) ? getFormattedAddress(place) : place.formatted_address,
  ).trim();
};

/**
 * Finds the street address among the map's results for a position, because the first results may be the building or the
 * area.
 */
export const normalizeAddress = (
  { results = [] }: Partial<Geocoding>,
  position: Position,
): Address | null => {
  const place = results.find(hasStreet) ?? results[0];
  if (!place) return null;
  return {
    ...position,
    formattedAddress: place.formatted_address,
    textAddress: getFormatAddressByLocation(place),
    streetNumber: streetNumberOf(place),
  };
};
