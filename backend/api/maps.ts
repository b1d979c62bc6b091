/*
 * Answers address searches from a fixed list of known addresses for each country. A search offers
 * suggestions with a place id, the details service finds the picked address by that id, and
 * geocoding goes from a position to the nearest address. The ids are not stored but derived from
 * the position in the list, so they hold only as long as its order stays the same.
 */
import {
  type AddressComponent,
  type Autocompletion,
  autocompleteQuery,
  detailsQuery,
  type Geocoding,
  geocodeQuery,
  type Place,
  type PlaceDetails,
  type Prediction,
} from '../../wire/maps';
import type { Country } from '../../wire/sets';
import type { Area } from '../core/area';
import { refuseField } from '../core/refusal';
import { Reply } from '../core/reply';
import { service } from '../core/service';
import { addressesOf, type KnownAddress } from '../data/addresses';
import { locals } from '../data/locals';
import { distance } from '../rules/distance';
import { wordsOf } from '../rules/words';

const SHOWN_PREDICTIONS = 5;

/**
 * Puts the message of a refusal, such as "components: another country", into the shape that
 * callers of this service expect.
 */
const problem = (message: string) => ({ status: 'INVALID_REQUEST', error_message: message });

/**
 * The ids count from 1, so the address at index 0 is "pl-1".
 */
const placeId = (index: number) => `pl-${index + 1}`;

/**
 * Only an abbreviation at the very beginning is replaced: "Av. Principal 100" becomes "Avenida
 * Principal 100".
 */
const writtenOut = (street: string) => street.replace(/^Av\. /, 'Avenida ');

function placeOf(country: Country, address: KnownAddress): Place {
  const { street, number, full_address, latitude, longitude } = address;
  const { city, country: countryName } = locals[country].places;
  const components: AddressComponent[] = [
    { short_name: street, long_name: writtenOut(street), types: ['route'] },
    { short_name: city, long_name: city, types: ['locality', 'political'] },
    { short_name: country.toUpperCase(), long_name: countryName, types: ['country', 'political'] },
  ];
  // The number comes first if there is one. Otherwise its component is left out entirely.
  return {
    formatted_address: full_address,
    address_components: number
      ? [{ short_name: number, long_name: number, types: ['street_number'] }, ...components]
      : components,
    geometry: { location: { lat: latitude, lng: longitude } },
  };
}

function predictionOf(address: KnownAddress, index: number): Prediction {
  const { text_address, full_address } = address;
  // The full address has to begin with the short one, followed by two characters such as a comma
  // and a space. From "Av. Principal 100, Centro" the first 17 + 2 characters are cut, and
  // "Centro" remains.
  return {
    description: full_address,
    place_id: placeId(index),
    structured_formatting: {
      main_text: text_address,
      secondary_text: full_address.slice(text_address.length + 2),
    },
  };
}

/** Whether each typed word is the beginning of a word in the address. */
function matchesTyped({ full_address }: KnownAddress, typed: readonly string[]) {
  // The street is written out so that both "av" and "avenida" match, as each is a beginning of
  // "avenida". The abbreviation alone would not match the longer input.
  const words = wordsOf(writtenOut(full_address));
  // `every` is true for an empty list, so without the check of the length, input without words
  // would match all addresses. The order of the typed words doesn't matter.
  return typed.length > 0 && typed.every(part => words.some(word => word.startsWith(part)));
}

const statusOf = (found: readonly unknown[]) => (found.length > 0 ? 'OK' : 'ZERO_RESULTS');

export const mapsArea: Area = {
  services: [
    service({
      method: 'GET',
      path: '/maps/geocode/json',
      query: geocodeQuery,
      problem,
      answer({ world, query: { latlng } }): Geocoding {
        // The position 0, 0 is in the sea. Devices without a position report it.
        const isNowhere = latlng.latitude === 0 && latlng.longitude === 0;
        const [nearest] = addressesOf(world.country).sort(
          (a, b) => distance(a, latlng) - distance(b, latlng),
        );
        // There is no limit to the distance: any other position gets the nearest address, however
        // far away it is.
        const results = nearest && !isNowhere ? [placeOf(world.country, nearest)] : [];
        return { status: statusOf(results), results };
      },
    }),
    service({
      method: 'GET',
      path: '/maps/place/autocomplete/json',
      query: autocompleteQuery,
      problem,
      answer({ world, query }): Autocompletion {
        // The country is part of both the path and the query, and the two must agree, for example
        // "country:cl" in Chile.
        if (query.components !== `country:${world.country}`) refuseField('components: another country');
        const typed = wordsOf(query.input);
        // The suggestions are built before the filter, while the index still is the position in
        // the full list. Numbered afterwards, the first match would always be "pl-1", and the
        // details would show a different address.
        const predictions = addressesOf(world.country)
          .map((address, index) => ({ address, prediction: predictionOf(address, index) }))
          .filter(({ address }) => matchesTyped(address, typed))
          .map(({ prediction }) => prediction)
          .slice(0, SHOWN_PREDICTIONS);
        return { status: statusOf(predictions), predictions };
      },
    }),
    service({
      method: 'GET',
      path: '/maps/place/details/json',
      query: detailsQuery,
      problem,
      answer({ world, query }): PlaceDetails | Reply {
        // Derives the id of each address again until one fits. An id that fits none gives the 404
        // below.
        const address = addressesOf(world.country).find((_, index) => placeId(index) === query.place_id);
        if (!address) return new Reply(404, { status: 'NOT_FOUND' });
        const place = placeOf(world.country, address);
        // Only the requested fields are returned, so a request for `geometry` alone gets a result
        // with that single key.
        return { status: 'OK', result: Object.fromEntries(query.fields.map(field => [field, place[field]])) };
      },
    }),
  ],
};
