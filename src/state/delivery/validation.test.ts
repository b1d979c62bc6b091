import type { DeliveryType } from '@constants/delivery';
import { startApp } from '../../../test/app';
import { answerFromBackend } from '../../../test/backend';
import { loadSharedTexts } from '../../../test/texts';
import { setActiveAddress } from '../auth/account/activeAddress';
import { deliveryActions } from './actions';
import { deliverySlice } from './slice';
import { validateStoredAddress } from './validation';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(() => backend.reset());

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
    app.dispatch(deliverySlice.actions.SET_DELIVERY_TYPE(type));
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
