import { getAddressDetails } from './places';

const part = (long_name: string, ...types: string[]) => ({ long_name, short_name: long_name, types });

const place = {
  formatted_address: 'Av. Principal 100, Santiago, Chile',
  geometry: { location: { lat: -33.4372, lng: -70.6506 } },
};

test.each([
  ['has one', [part('Santiago', 'locality'), part('100', 'street_number')], true],
  ['has an empty one', [part('', 'street_number')], false],
  ['has none', [part('Santiago', 'locality')], false],
  ['has no parts', undefined, false],
])('a courier finds the door of a place by its street number: it %s', (_, address_components, isFound) => {
  expect(getAddressDetails({ ...place, address_components })).toMatchObject({
    textAddress: 'Av. Principal 100',
    latitude: -33.4372,
    hasStreetNumber: isFound,
  });
});

test('a place without a position is none', () => {
  expect(getAddressDetails({ formatted_address: place.formatted_address })).toBeNull();
});
