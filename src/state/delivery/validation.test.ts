import type { DeliveryType } from '@constants/delivery';
import { startApp } from '../../../test/app';
import { answerFromBackend } from '../../../test/backend';
import { loadSharedTexts } from '../../../test/texts';
import { deliveryActions } from './actions';
import { validateStoredAddress } from './validation';

const { backend } = answerFromBackend();

beforeAll(loadSharedTexts);

afterEach(() => backend.reset());

const address = { textAddress: 'Av. Principal 100', latitude: -33.4372, longitude: -70.6506 };

test.each<[type: DeliveryType, failure: number | null, reason: string | undefined]>([
  ['kz_delivery', null, undefined],
  ['kz_delivery', 422, 'no_delivery_store'],
  ['kz_delivery', 500, undefined],
  ['in_store', 422, 'no_store'],
  ['in_store', 500, undefined],
  ['hotspot', null, 'no_pickup_store'],
])(
  'a stored choice of %s, where the backend fails with %s, is given up for %s',
  async (type, failure, reason) => {
    const app = startApp();
    await app.dispatch(deliveryActions.setGhostStore());
    app.dispatch(deliveryActions.setDeliveryType(type));
    if (failure) {
      const path = type === 'kz_delivery' ? '/stores/delivery' : '/pickup_places/near_me';
      backend.faults.add('cl', { method: 'GET', path, answer: { status: failure } });
    }
    await app.dispatch(validateStoredAddress(address));
    const reported = app.seen.map(
      ({ payload }) => (payload as { reason?: string } | null | undefined)?.reason,
    );
    expect(reported.find(Boolean)).toBe(reason);
    expect(app.getState().delivery.deliveryType).toBe(reason ? 'kz_delivery' : type);
    expect(app.message() !== undefined).toBe(reason !== undefined);
  },
);
