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
