import { countries } from '../../wire/sets';
import type { Store } from '../../wire/stores';
import { addressesOf } from '../data/addresses';
import { startBackend } from '../test/client';

const { backend, call } = startBackend();
const friday = (time: string) => backend.clock.set({ now: new Date(`2024-05-03T${time}:00`) });

test.each(countries)('in %s each known address has its store, and one has none', async country => {
  for (const { key, latitude, longitude } of addressesOf(country)) {
    const path = `/stores/delivery?latitude=${latitude}&longitude=${longitude}&formatted_address=x`;
    const { status, body } = await call('GET', path, undefined, { country });
    const [, storeId] = key.match(/^near(\d+)$/) ?? [];
    if (storeId) expect(body).toMatchObject({ id: Number(storeId) });
    if (key === 'outOfReach') expect({ status, body }).toMatchObject({ status: 422, body: { code: 1005 } });
  }
});

test.each([
  ['7', '13:00', 'kz_delivery', true],
  ['12', '11:59', 'kz_delivery', false],
  ['8', '18:30', 'in_store', true],
  ['8', '18:30', 'kz_delivery', false],
  ['8', '18:30', 'hotspot', false],
  ['8', '18:30', 'ziduruvar', true],
  ['10', '13:00', 'kz_delivery', false],
  ['12', '13:00', 'kz_delivery', true],
])('store %s at %s is open for %s: %s', async (id, time, type, open) => {
  friday(time);
  expect((await call('GET', `/stores/${id}?dispatch_method=${type}`)).body).toMatchObject({ open });
});

test('a store that only delivers never says that it is open for everything', async () => {
  friday('13:00');
  expect((await call('GET', '/stores/12')).body).toMatchObject({
    open: false,
    delivery_open: true,
    pick_up_open: false,
  });
});

test.each([
  ['/stores/delivery', 'kz_delivery'],
  ['/pickup_places/near_me', 'in_store'],
])('%s brings the hours of %s only', async (path, method) => {
  const near8 = addressesOf('cl').find(({ key }) => key === 'near8');
  const { body } = await call('GET', `${path}?latitude=${near8?.latitude}&longitude=${near8?.longitude}`);
  const { pickup_stores, ...found } = body as { pickup_stores?: Store[] } & Store;
  const store = pickup_stores?.find(({ id }) => id === 8) ?? found;
  expect(store.id).toBe(8);
  expect(new Set(store.business_hours.map(({ dispatch_method }) => dispatch_method))).toEqual(
    new Set([method]),
  );
});

test('public places list the stores that serve them, if there are any', async () => {
  const { body } = await call('GET', '/pickup_places/near_me?latitude=-33.4372&longitude=-70.6506');
  const { pickup_stores, public_spaces } = body as {
    pickup_stores: Store[];
    public_spaces: { id: number; ziduruvar: boolean; stores?: Store[] }[];
  };
  expect(pickup_stores.map(({ id }) => id)).toContain(13);
  expect(pickup_stores.map(({ id }) => id)).not.toContain(12);
  const served = public_spaces.map(({ id, stores }) => [id, stores?.map(store => store.id)]);
  expect(Object.fromEntries(served)).toEqual({ 31: [7], 32: [7, 8], 33: [10], 34: undefined });
});
