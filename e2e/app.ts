import { test as base } from '@playwright/test';

type Answer = { status: number; body?: unknown };

/** A fault of the backend. A `*` in the path stands for one of its parts. */
interface Fault {
  method: string;
  path: string;
  /** How many times the fault happens; if absent, until it is removed. */
  times?: number;
  answer?: Answer;
  delay_ms?: number;
  hang?: boolean;
  drop?: boolean;
  /** For a call that starts a job: how the job behaves. */
  job?: { never?: true; after_ms?: number; status?: number; body?: unknown };
}

interface Backend {
  address: string;
  /** Adds a fault. */
  fail: (fault: Fault) => Promise<void>;
  repair: () => Promise<void>;
  /** Changes fields of a record: `change('settings', { gift_cards_active: false })`. */
  change: (record: string, values: object) => Promise<void>;
  setClock: (now: string) => Promise<void>;
  get: <Body>(path: string) => Promise<Body>;
}

/** Resets the local backend for each journey, and offers switches for its faults. */
export const test = base.extend<{ backend: Backend }>({
  page: async ({ page }, use) => {
    // Otherwise the announcement of the points programme would interrupt each journey.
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
