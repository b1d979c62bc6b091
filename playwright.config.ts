import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

/** The port of the journeys. With another `JOURNEYS_PORT`, a second working copy can run them at the same time. */
const PORT = Number(process.env.JOURNEYS_PORT ?? 8190);
const BACKEND_PORT = PORT - 4000;

/** The app as customers get it, and as `npm start` opens it. Each has a backend of its own. */
const builds = [
  { country: 'cl', port: PORT, backendPort: BACKEND_PORT, command: 'npx tsx scripts/startBuilt.ts' },
  { country: 'pt', port: PORT + 1, backendPort: BACKEND_PORT + 2, command: 'npm start' },
];

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: true,
  // A browser with less than two processors is slower than its customer's presses.
  workers: Math.ceil(availableParallelism() / 2),
  timeout: 120_000,
  // A shared machine may be slow for a moment, but a journey that fails twice has found a fault.
  retries: process.env.CI ? 1 : 0,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    // Without animations, only one screen is visible at a time. `movement.cl.test.ts` tests the animations.
    contextOptions: { reducedMotion: 'reduce' },
    // A film of each journey would take a third of the work. A trace shows the page at each step anyway.
    trace: { mode: 'retain-on-failure', screenshots: false },
    launchOptions: {
      executablePath: process.env.CHROMIUM,
      // Customers' browsers block tabs that open without a press.
      ignoreDefaultArgs: ['--disable-popup-blocking'],
    },
  },
  projects: builds.map(({ country, port, backendPort }) => ({
    name: country,
    testMatch: `**/*.${country}.test.ts`,
    use: { baseURL: `http://localhost:${port}` },
    metadata: { backendPort },
  })),
  webServer: builds.map(({ country, port, backendPort, command }) => ({
    command,
    port,
    // On a new machine, everything has to be compiled first.
    timeout: 300_000,
    // The command gets time to end the processes that it has started.
    gracefulShutdown: { signal: 'SIGTERM', timeout: 5000 },
    env: { COUNTRY: country, PORT: String(port), BACKEND_PORT: String(backendPort) },
  })),
});
