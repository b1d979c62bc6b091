import { sentOrders } from '@services/orders/sentOrders';
import { startApp } from '../../test/app';
import { tellUnsentOrder } from './unsentOrder';

const stored = new Map<string, string>();

beforeAll(() => {
  const sessionStorage = {
    getItem: (key: string) => stored.get(key) ?? null,
    removeItem: (key: string) => stored.delete(key),
  };
  Object.assign(globalThis, { sessionStorage });
});

test.each([
  ['a minute', 1 / 60, 1],
  // By then the device has forgotten what it sent.
  ['a night', 14, 0],
])(
  'a page that is loaded anew %s after "Confirmar" says that nothing was sent, if it is sure',
  async (_, hours, times) => {
    stored.set('confirmingSince', String(Date.now() - hours * 3_600_000));
    const app = startApp('Menu');
    await tellUnsentOrder(app);
    expect(app.getState().dialog.dialogs).toHaveLength(times);
  },
);

test('an earlier order whose card is being charged now isn’t called unsent', async () => {
  stored.set('confirmingSince', String(Date.now() - 10_000));
  const tries = [{ method: 'oneclick', name: 'Oneclick', stage: 'charged' } as const];
  const prices = { items: [], total: 0 };
  const about = { userId: 1, isGuest: false, prices, points: 0, wishes: '' };
  await sentOrders.add({ ...about, id: 5, sentAt: Date.now() - 60_000, tries });
  const app = startApp('Menu');
  await tellUnsentOrder(app);
  expect(app.getState().dialog.dialogs).toEqual([]);
});
