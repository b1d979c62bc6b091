import { test as base } from '@playwright/test';

type Answer = { status: number; body?: unknown };

/** What goes wrong with calls of a method to a path; a `*` stands for one part of it. */
interface Fault {
  method: string;
  path: string;
  /** How often; until it is removed when left out. */
  times?: number;
  answer?: Answer;
  delay_ms?: number;
  hang?: boolean;
  drop?: boolean;
  /** Of a call that starts long work: how that goes on. */
  job?: { never?: true; after_ms?: number; status?: number; body?: unknown };
}

interface Backend {
  address: string;
  /** Adds a fault. */
  fail: (fault: Fault) => Promise<void>;
  repair: () => Promise<void>;
  /** Lays values over a record: `change('settings', { gift_cards_active: false })`. */
  change: (record: string, values: object) => Promise<void>;
  setClock: (now: string) => Promise<void>;
  get: <Body>(path: string) => Promise<Body>;
}

/** Each journey gets the local backend as it is at its start, with switches for all that can fail. */
export const test = base.extend<{ backend: Backend }>({
  page: async ({ page }, use) => {
    // Otherwise the points programme would be announced at some moment of each journey.
    await page.addInitScript(() =>
      localStorage.setItem('@LoyaltySettings:loyaltyOldUsersDialogWasShown', 'true'),
    );
    await use(page);
  },

  backend: [
    async ({ request }, use, { project }) => {
      const address: string = project.metadata.backend;
      const control = `${address}/control`;
      const country = project.name;
      const send = async (method: string, path: string, data?: object) => {
        const response = await request.fetch(`${control}${path}`, { method, data });
        if (!response.ok()) throw new Error(`${method} ${path}: ${await response.text()}`);
        return response;
      };
      await send('POST', '/reset');
      await use({
        address,
        fail: async fault => {
          await send('POST', '/faults', { country, ...fault });
        },
        repair: async () => {
          await send('DELETE', `/faults?country=${country}`);
        },
        change: async (record, values) => {
          await send('PATCH', `/data/${record}?country=${country}`, values);
        },
        setClock: async now => {
          await send('PUT', '/clock', { now });
        },
        get: async path => (await send('GET', path)).json(),
      });
    },
    { auto: true },
  ],
});

export { expect } from '@playwright/test';
