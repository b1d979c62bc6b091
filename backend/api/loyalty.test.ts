/*
 * Checks the list of rewards in each country, and that benefits tied to a day follow the backend's
 * clock, which the test moves by hand.
 */
import type { LoyaltyLevel, Reward } from '../../wire/loyalty';
import { countries } from '../../wire/sets';
import { startBackend } from '../test/client';

const { backend, call, signIn } = startBackend();

test.each(countries)('in %s points buy four things, the cheapest first', async country => {
  const { body } = await call('GET', '/loyalties?store_id=7', undefined, { country });
  expect((body as Reward[]).map(({ points }) => points)).toEqual([150, 500, 1200, 3000]);
});

test('benefits for a weekday, a birthday or an anniversary apply only on that day', async () => {
  backend.reset();
  // This is a Monday on which all three kinds of benefit hold for this customer. One day later,
  // none of them does.
  backend.clock.set({ now: new Date('2024-05-06T13:00:00') });
  const headers = { ...(await signIn('carla@mail.com')), 'x-userid': 'u-503' };
  const enabled = async () => {
    const levels = (await call('GET', '/loyalty_levels', undefined, { headers })).body as LoyaltyLevel[];
    // The last level is examined, and benefits without a condition on the day are left out below
    // because they would not change with the clock.
    const benefits = levels.at(-1)?.loyalty_benefits ?? [];
    const ofOneDay = benefits.filter(one => one.anniversary || one.birthdate || one.free_delivery_days);
    return ofOneDay.map(({ enabled_today }) => enabled_today);
  };
  expect(await enabled()).toEqual([true, true, true]);
  backend.clock.set({ now: new Date('2024-05-07T13:00:00') });
  expect(await enabled()).toEqual([false, false, false]);
});
