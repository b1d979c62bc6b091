/** Runs the journeys in a real browser. Arguments are passed to Playwright: `npm run journeys -- signIn`. */
import { spawnSync } from 'node:child_process';
import { findBrowser } from './findBrowser';

const browser = findBrowser();
const { status } = spawnSync('npx', ['playwright', 'test', ...process.argv.slice(2)], {
  stdio: 'inherit',
  env: { ...process.env, ...(browser && { CHROMIUM: browser }) },
});
process.exit(status ?? 1);
