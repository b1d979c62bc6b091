import type { DeliveryType } from '@constants/delivery';
import { authService } from '@services/auth';
import type { PointChoice, PublicSpace } from '@services/models/delivery';
import type { Store } from '@services/models/store';
import { setClock } from '@utils/clock';
import { startApp } from '../../../test/app';
import { answerFromBackend } from '../../../test/backend';
import { moveTo } from '../../../test/moving';
import { loadSharedTexts } from '../../../test/texts';
import { setActiveAddress } from '../auth/account/activeAddress';
import { cartSlice } from '../cart/slice';
import { getCatalogue } from '../menu/catalogue';
import { navigate } from '../nav/actions';
import { deliveryActions } from './actions';
import { commitDelivery } from './commit';
import { deliverySlice } from './slice';
import { renewAfterAbsence, validateStoredAddress } from './validation';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(() => {
  setClock();
  backend.reset();
});

const address = { textAddress: 'Av. Principal 100', latitude: -33.4372, longitude: -70.6506 };

const refusal = { code: '1005', description: 'EXCLUSION_DELIVERY_ZONE' };

test.each<[type: DeliveryType, answer: object | string | null, reason: string | undefined]>([
  ['kz_delivery', null, undefined],
  ['kz_delivery', refusal, 'no_delivery_store'],
  ['kz_delivery', '<html>', undefined],
  ['in_store', refusal, 'no_store'],
  ['in_store', '<html>', undefined],
  ['hotspot', null, 'no_pickup_store'],
])(
  'a stored choice of %s, where the backend fails with %o, is given up for %s',
  async (type, body, reason) => {
    const app = startApp();
    await app.dispatch(deliveryActions.setGhostStore());
    app.dispatch(deliverySlice.actions.CONFIRM_CHOICE({ deliveryType: type }));
    if (body) {
      const path = type === 'kz_delivery' ? '/stores/delivery' : '/pickup_places/near_me';
      backend.faults.add('cl', { method: 'GET', path, answer: { status: 500, body } });
    }
    app.dispatch(setActiveAddress(address));
    await app.dispatch(validateStoredAddress());
    const reported = app.seen.map(
      ({ payload }) => (payload as { reason?: string } | null | undefined)?.reason,
    );
    expect(reported.find(Boolean)).toBe(reason);
    expect(app.getState().delivery.deliveryType).toBe(reason ? 'kz_delivery' : type);
    expect(app.message() !== undefined).toBe(reason !== undefined);
  },
);

test('a pick-up that is no longer offered leaves nothing that could be ordered, though no other store answers', async () => {
  const app = startApp('Menu');
  await app.dispatch(moveTo(8, 'in_store'));
  app.dispatch(navigate({ routeName: 'Cart' }));
  backend.faults.add('cl', {
    method: 'GET',
    path: '/pickup_places/near_me',
    delay_ms: 100,
    answer: { status: 200, body: {} },
  });
  const checking = app.dispatch(validateStoredAddress());
  // The checkout reads its store anew meanwhile, which is no new choice.
  await app.dispatch(deliveryActions.refreshStore());
  backend.faults.add('cl', { method: 'GET', path: '/stores/*', answer: { status: 500 } });
  await checking;
  expect([app.route(), app.getState().delivery.selectedStore, app.auth().activeAddress]).toEqual([
    'Menu',
    null,
    {},
  ]);
  expect(await authService.getActiveAddress()).toBeNull();
});

test('a public place gets its orders from the store that serves it now', async () => {
  const app = startApp();
  await app.dispatch(deliveryActions.searchAround(address));
  const { pointDeliveryStores, stores } = app.getState().delivery;
  const place = pointDeliveryStores.publicSpaces.find(({ ziduruvar }) => !ziduruvar) as PublicSpace;
  const former = stores.find(({ id }) => id !== place.stores[0]?.id) as Store;
  const choice: PointChoice = { type: 'hotspot', store: { ...place, stores: [former] } };
  app.dispatch(commitDelivery({ choice, address, schedule: null }));
  await app.dispatch(validateStoredAddress());
  expect(app.getState().delivery.selectedStore?.id).toBe(place.stores[0]?.id);
});

test.each([
  ['leads from the checkout to the menu', false, 'Menu'],
  ['waits while an order is sent', true, 'Cart'],
])('an address to which nobody delivers any more after some hours %s', async (_, isOrdering, route) => {
  const app = startApp('Menu');
  await app.dispatch(deliveryActions.setGhostStore());
  app.dispatch(setActiveAddress(address));
  await app.dispatch(getCatalogue());
  app.dispatch(navigate({ routeName: 'Cart' }));
  app.dispatch(cartSlice.actions.SET_LOADING_ORDER(isOrdering));
  const answer = { status: 422, body: refusal };
  backend.faults.add('cl', { method: 'GET', path: '/stores/delivery', answer });
  await app.dispatch(renewAfterAbsence());
  expect(app.route()).toBe('Cart');
  setClock(() => new Date(Date.now() + 2 * 3_600_000));
  await app.dispatch(renewAfterAbsence());
  expect([app.route(), Boolean(app.auth().activeAddress.textAddress)]).toEqual([route, isOrdering]);
});
