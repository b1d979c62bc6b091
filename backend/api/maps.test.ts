/*
 * Uses the maps services as an address field does: it types, picks a suggestion and asks for its
 * details, or starts from a position. The expected values come from the backend's own list of
 * addresses, so a new address there is tested without any change here.
 */
import { exampleAddresses } from '../../src/translations/exampleAddresses';
import type { Autocompletion, Geocoding } from '../../wire/maps';
import { type Country, countries } from '../../wire/sets';
import { addressesOf } from '../data/addresses';
import { startBackend } from '../test/client';

const { backend, call } = startBackend();

const ask = (path: string, query: Record<string, string>, country: Country = 'cl') =>
  call('GET', `//${country}/maps/${path}/json?${new URLSearchParams({ key: 'local', ...query })}`);

/**
 * `components` has to name the country of the path, or the service refuses the search.
 */
const search = async (input: string, country: Country = 'cl') => {
  const query = { input, language: 'es', components: `country:${country}` };
  return (await ask('place/autocomplete', query, country)).body as Autocompletion;
};

test.each(countries)('in %s each known address can be found, picked and located', async country => {
  for (const { text_address, full_address, latitude, longitude, number } of addressesOf(country)) {
    // Only the first suggestion counts. The test fails if an earlier address in the list also
    // matches all the words of this one.
    const [prediction] = (await search(text_address, country)).predictions;
    expect(prediction).toMatchObject({ description: full_address });
    const fields = 'geometry,formatted_address,address_components';
    const details = await ask('place/details', { place_id: prediction?.place_id ?? '', fields }, country);
    const place = {
      formatted_address: full_address,
      geometry: { location: { lat: latitude, lng: longitude } },
    };
    expect(details.body).toMatchObject({ status: 'OK', result: place });
    // An address without a number must not have this component at all, not even an empty one.
    expect(JSON.stringify(details.body).includes('street_number')).toBe(number !== undefined);
    // The position is moved north by 0.0004 degrees, about 44 metres, and must still lead to the
    // same address. Two known addresses must not be so close that this changes the nearest one.
    const nearby = await ask('geocode', { latlng: `${latitude + 0.0004},${longitude}` }, country);
    expect((nearby.body as Geocoding).results[0]).toMatchObject(place);
  }
});

test.each(countries)("in %s the address field's own example is found", async country => {
  expect((await search(exampleAddresses[country], country)).predictions).toHaveLength(1);
});

// Case, accents and the short form of "Avenida" make no difference, and the beginning of a word or
// number is enough: "29" finds 2930. Input without any word, like the dots, finds nothing.
test.each([
  ['av. pri', 'Av. Principal 100'],
  ['AVENIDA PRINCIPAL', 'Av. Principal 100'],
  ['compania 29', 'Calle Compañía 2930'],
  ['nada', undefined],
  ['...', undefined],
])('who types "%s" is offered %s', async (input, offered) => {
  expect((await search(input)).predictions[0]?.structured_formatting.main_text).toBe(offered);
});

test('a position without addresses has no result', async () => {
  const { body } = await ask('geocode', { latlng: '0,0' });
  expect(body).toEqual({ status: 'ZERO_RESULTS', results: [] });
});

test('a wrong request is refused in the words of this service, and marked in the log', async () => {
  // The position lacks its longitude.
  const { status, body } = await ask('geocode', { latlng: '-33.4' });
  expect(status).toBe(400);
  expect(body).toMatchObject({ status: 'INVALID_REQUEST', error_message: expect.stringContaining('latlng') });
  // The refused call is the latest entry in the country's log and has exactly one mark.
  expect(backend.log.list('cl').at(-1)?.marks).toEqual([expect.stringContaining('latlng')]);
});
