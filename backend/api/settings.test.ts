import { countries } from '../../wire/sets';
import { startBackend } from '../test/client';

const { call } = startBackend();

test.each(countries)('%s has all its settings', async country => {
  const core = await call('GET', '/core_settings', undefined, { country });
  const orders = await call('GET', '/orders_settings', undefined, { country });
  expect(core).toMatchObject({ status: 200, body: { check_update: '5.9.0', gift_cards_active: true } });
  expect(core.body).not.toHaveProperty('max_hours_order_delay');
  expect(orders).toMatchObject({ status: 200, body: { max_hours_order_delay: 48 } });
});
