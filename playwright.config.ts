import { defineConfig } from '@playwright/test';

/** `JOURNEYS_PORT` lets two working copies run theirs at once. */
const PORT = Number(process.env.JOURNEYS_PORT ?? 8190);
const BACKEND_PORT = PORT - 4000;

/** The app as customers get it, and the one that `npm start` opens; each with a backend of its own. */
const builds = [
  { country: 'cl', port: PORT, backendPort: BACKEND_PORT, command: 'npx tsx scripts/startBuilt.ts' },
  { country: 'pt', port: PORT + 1, backendPort: BACKEND_PORT + 2, command: 'npm start' },
];

export default defineConfig({
  testDir: 'e2e',
  fullyParallel: false,
  workers: builds.length,
  timeout: 120_000,
  // A machine that others use may be slow for a moment; what fails twice is broken.
  retries: process.env.CI ? 1 : 0,
  expect: { timeout: 10_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    // Two screens are in sight while one moves. `movement.cl.test.ts` looks at that.
    contextOptions: { reducedMotion: 'reduce' },
    trace: 'retain-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM },
  },
  projects: builds.map(({ country, port, backendPort }) => ({
    name: country,
    // Its journeys share a backend.
    workers: 1,
    testMatch: `**/*.${country}.test.ts`,
    use: { baseURL: `http://localhost:${port}` },
    metadata: { backend: `http://localhost:${backendPort}` },
  })),
  webServer: builds.map(({ country, port, backendPort, command }) => ({
    command,
    port,
    // A new machine has everything still to compile.
    timeout: 300_000,
    // So that it can end what it has started itself.
    gracefulShutdown: { signal: 'SIGTERM', timeout: 5000 },
    env: { COUNTRY: country, PORT: String(port), BACKEND_PORT: String(backendPort) },
  })),
});
