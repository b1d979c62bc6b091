import { deliveryService } from './index';
import { getAddressDetails, getPickedAddress } from './places';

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

test('a street number that only the suggestion has stays with the address', async () => {
  const result = {
    formatted_address: 'Av. Larga, Santiago, Chile',
    address_components: [{ short_name: 'Av. Larga', long_name: 'Avenida Larga', types: ['route'] }],
    geometry: { location: { lat: -33.4, lng: -70.6 } },
  };
  jest.spyOn(deliveryService, 'getPlace').mockResolvedValue({ ok: true, data: { result } });
  const pick = (mainText: string) =>
    getPickedAddress({
      placeId: 'a',
      mainText,
      secondaryText: '',
      description: `${mainText}, Santiago, Chile`,
    });
  expect(await pick('Avenida Larga 1234')).toMatchObject({
    data: { textAddress: 'Avenida Larga 1234', streetNumber: '1234', hasStreetNumber: true },
  });
  expect(await pick('Avenida Larga')).toMatchObject({ data: { hasStreetNumber: false } });
});
