import type { Country } from '@constants/countries';
import { inCountry } from '../../../test/country';

const part = (name: string, type: string) => ({ long_name: name, short_name: name, types: [type] });

const position = { latitude: 14.6, longitude: -90.5 };
const geometry = { location: { lat: position.latitude, lng: position.longitude } };
const square = {
  formatted_address: 'Plaza Mayor, Ciudad, País',
  address_components: [part('Ciudad', 'locality')],
  geometry,
};
const house = {
  formatted_address: 'Calle Real 12, Ciudad, País',
  address_components: [part('12', 'street_number'), part('Calle Real', 'route'), part('Ciudad', 'locality')],
  geometry,
};

test.each<[Country, string, string]>([
  ['gt', 'Calle Real 12', 'Plaza Mayor'],
  ['es', 'Calle Real 12 Ciudad', 'Plaza Mayor Ciudad'],
  ['cr', 'Calle Real 12, Ciudad, País', 'Plaza Mayor, Ciudad, País'],
])('in %s a position is called by its street, “%s”, or else by its place, “%s”', (country, street, place) => {
  const { normalizeAddress } = inCountry(
    country,
    () => require('./geocoding') as typeof import('./geocoding'),
  );
  const textOf = (...results: (typeof house)[]) => normalizeAddress({ results }, position)?.textAddress;
  expect([textOf(square, house), textOf(square)]).toEqual([street, place]);
  expect(normalizeAddress({}, position)).toBeNull();
});
