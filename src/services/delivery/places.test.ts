import { deliveryService } from './index';
import { findPlaces, getAddressDetails, getPickedAddress } from './places';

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

test.each([
  ['Avenida Larga', 'Avenida Larga 1234', '1234'],
  ['Avenida Larga', 'Avenida Larga', undefined],
  ['12 Calle', '12 Calle 3-40', '3-40'],
  ['Calle 50', 'Calle 50', undefined],
  ['Calle 50', 'Calle 50 12', '12'],
  ['Avenida Mayor', 'Av. Mayor, 7', '7'],
  ['Avenida Larga', 'Aeropuerto Terminal 4', undefined],
])('of the street “%s”, the suggestion “%s” has the number %s', async (street, mainText, streetNumber) => {
  const result = {
    formatted_address: `${street}, Santiago, Chile`,
    address_components: [part(street, 'route')],
    geometry: { location: { lat: -33.4, lng: -70.6 } },
  };
  jest.spyOn(deliveryService, 'getPlace').mockResolvedValue({ ok: true, data: { result } });
  const description = `${mainText}, Santiago, Chile`;
  const picked = await getPickedAddress({ placeId: 'a', mainText, secondaryText: '', description });
  expect(picked).toMatchObject({ data: { textAddress: streetNumber ? mainText : street, streetNumber } });
});

test.each([
  ['OK', true],
  ['ZERO_RESULTS', true],
  ['OVER_QUERY_LIMIT', false],
  ['REQUEST_DENIED', false],
])('the map’s status %s, which comes with 200, counts as an answer: %s', async (status, ok) => {
  const body = { status, predictions: [], error_message: 'The key is wrong' };
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(body));
  expect(await findPlaces('Calle')).toMatchObject({ ok });
});
