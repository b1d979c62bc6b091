/**
 * How long a slow phone waits for the first screen: the app beside an empty shell of the same tools, each built for
 * browsers and opened nine times in turn on a processor that is slowed down four times.
 */
import { spawn, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { type Browser, chromium } from '@playwright/test';
import { findBrowser } from './findBrowser';

const RUNS = 9;
const SLOWER = 4;
const BACKEND_PORT = '4310';

const builds = [
  { name: 'shell', port: 8310, env: { SHELL_ONLY: '1' } },
  { name: 'app', port: 8311, env: {} },
];

const types: Record<string, string> = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
};

const build = (name: string, env: object) => {
  const folder = `dist/speed/${name}`;
  const { status } = spawnSync('npx', ['expo', 'export', '--platform', 'web', '--output-dir', folder], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, BACKEND_PORT, ...env },
  });
  if (status !== 0) process.exit(1);
  spawnSync('npx', ['tsx', 'scripts/finishPage.ts', `${folder}/index.html`], {
    env: { ...process.env, BACKEND_PORT },
  });
  return folder;
};

const serve = (folder: string, port: number) =>
  createServer((request, response) => {
    const wanted = join(folder, decodeURIComponent(request.url ?? '/').split('?')[0] ?? '');
    const file = existsSync(wanted) && statSync(wanted).isFile() ? wanted : join(folder, 'index.html');
    response.setHeader('Content-Type', types[extname(file)] ?? 'application/octet-stream');
    response.setHeader('Content-Encoding', 'gzip');
    response.end(gzipSync(readFileSync(file)));
  }).listen(port);

/** In milliseconds, until the tabs can be pressed. */
const open = async (browser: Browser, port: number) => {
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await page.goto(`http://localhost:${port}`, { waitUntil: 'commit' });
  const time = await page.waitForFunction(() => {
    const tab = document.querySelector('[role="tab"], [role="tablist"] a, [role="tablist"] button');
    return tab ? performance.now() : false;
  });
  const milliseconds = Number(await time.jsonValue());
  await page.close();
  return milliseconds;
};

const median = (values: readonly number[]) =>
  [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

const measure = async () => {
  const backend = spawn('npx', ['tsx', 'backend/main.ts'], {
    env: { ...process.env, BACKEND_PORT },
    stdio: 'ignore',
    detached: true,
  });
  const servers = builds.map(({ name, port, env }) => serve(build(name, env), port));
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const times = builds.map((): number[] => []);
  for (let run = 0; run < RUNS; run += 1) {
    for (const [index, { port }] of builds.entries()) times[index]?.push(await open(browser, port));
  }
  const [shell = 0, app = 0] = times.map(median);
  console.log(`shell ${Math.round(shell)} ms, app ${Math.round(app)} ms: ${(app / shell).toFixed(2)} times`);
  await browser.close();
  for (const server of servers) server.close();
  if (backend.pid) process.kill(-backend.pid);
  process.exit(0);
};

measure();
