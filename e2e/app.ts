import { once } from 'node:events';
import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { test as base } from '@playwright/test';
import { createBackend } from '../backend/server';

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
  /** Where the page finds it. */
  address: string;
  /** Adds a fault. */
  fail: (fault: Fault) => Promise<void>;
  repair: () => Promise<void>;
  /** Changes fields of a record: `change('settings', { gift_cards_active: false })`. */
  change: (record: string, values: object) => Promise<void>;
  setClock: (now: string) => Promise<void>;
  get: <Body>(path: string) => Promise<Body>;
}

/**
 * Gives each of Playwright's workers a local backend of its own, so that journeys can run at the same time. Each journey
 * finds it reset, and gets switches for its faults.
 */
export const test = base.extend<{ backend: Backend }, { backendPort: number }>({
  backendPort: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from it what the function needs
    async ({}, use, { project }) => {
      // Only the pages to which banks return come from the backend beside the app.
      const { app, backend } = createBackend({ webPort: project.metadata.backendPort + 1 });
      const ticks = setInterval(() => backend.tick(), 500);
      const server = serve({ fetch: app.fetch, port: 0, hostname: '127.0.0.1' });
      await once(server, 'listening');
      await use((server.address() as AddressInfo).port);
      clearInterval(ticks);
      server.close();
    },
    { scope: 'worker' },
  ],

  // The built app looks for its backend at one address, under which each worker's browser finds the worker's own.
  launchOptions: async ({ launchOptions, backendPort }, use, { project }) => {
    const rule = `MAP localhost:${project.metadata.backendPort} 127.0.0.1:${backendPort}`;
    await use({ ...launchOptions, args: [`--host-resolver-rules=${rule}`] });
  },

  page: async ({ page }, use) => {
    // Otherwise the announcement of the points programme would interrupt each journey.
    await page.addInitScript(() =>
      localStorage.setItem('@LoyaltySettings:loyaltyOldUsersDialogWasShown', 'true'),
    );
    await use(page);
  },

  backend: [
    async ({ request, backendPort }, use, { project }) => {
      const control = `http://127.0.0.1:${backendPort}/control`;
      const country = project.name;
      const send = async (method: string, path: string, data?: object) => {
        const response = await request.fetch(`${control}${path}`, { method, data });
        if (!response.ok()) throw new Error(`${method} ${path}: ${await response.text()}`);
        return response;
      };
      await send('POST', '/reset');
      await use({
        address: `http://localhost:${project.metadata.backendPort}`,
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
