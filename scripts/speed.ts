/**
 * How long a slow phone waits for the first screen: the app beside an empty shell of the same tools, each built for
 * browsers and opened nine times in turn on a processor that is slowed down four times. Then how long it waits for the
 * menu, how many frames are dropped there when that is scrolled fast, at once or after a look at it, and how long the
 * page stays empty on a slow line.
 */
import { spawn } from 'node:child_process';
import { type Browser, chromium, type Page } from '@playwright/test';
import { buildPage, servePage } from './builtPage';
import { findBrowser } from './findBrowser';

const RUNS = 9;
const SLOWER = 4;
const BACKEND_PORT = '4310';
/** In points a millisecond: a strong flick. */
const SCROLL_SPEED = 4;
/** In milliseconds: over nearly the whole menu, which at the start isn't drawn to its end yet. */
const SCROLL_TIME = 2500;
/** In milliseconds: a look at the first screen. */
const LOOK = 2000;
const FRAME = 1000 / 60;
/** A phone at the edge of its network, in milliseconds and in bytes a second. */
const SLOW_LINE = { offline: false, latency: 150, downloadThroughput: 200_000, uploadThroughput: 90_000 };

const viewport = { width: 390, height: 844 };

const builds = [
  { name: 'shell', port: 8310, env: { SHELL_ONLY: '1' } },
  { name: 'app', port: 8311, env: {} },
];

const slowDown = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
};

const hasTabs = () =>
  document.querySelector('[role="tab"], [role="tablist"] a, [role="tablist"] button') !== null;

const hasMenu = () =>
  [...document.querySelectorAll('h1, h2, [role="heading"]')].some(
    heading => heading.textContent === 'Promociones',
  );

/** In milliseconds, until the page has what it is opened for. */
const open = async (browser: Browser, port: number, isThere: () => boolean) => {
  const page = await browser.newPage({ viewport });
  await slowDown(page);
  await page.goto(`http://localhost:${port}`, { waitUntil: 'commit' });
  await page.waitForFunction(isThere);
  const milliseconds = await page.evaluate(() => performance.now());
  await page.close();
  return milliseconds;
};

/** In milliseconds, until a slow line has brought anything to look at. */
const waitForPicture = async (browser: Browser, port: number) => {
  const page = await browser.newPage({ viewport });
  const session = await page.context().newCDPSession(page);
  await session.send('Network.emulateNetworkConditions', SLOW_LINE);
  await page.goto(`http://localhost:${port}`, { waitUntil: 'commit' });
  const paint = await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint')[0]);
  const milliseconds = await paint.evaluate(entry => entry?.startTime ?? 0);
  await page.close();
  return milliseconds;
};

/** Scrolls the menu from its beginning on, and tells how long each frame took, in milliseconds. */
const scroll = (page: Page) =>
  page.getByRole('heading', { name: 'Promociones' }).evaluate(
    async (title, [speed, time]) => {
      let list = title.parentElement;
      while (list && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
      if (!list) throw new Error('The menu has no list');
      const start = await new Promise<number>(requestAnimationFrame);
      const frames: number[] = [];
      for (let last = start; last - start < time; ) {
        const now = await new Promise<number>(requestAnimationFrame);
        list.scrollTop = (now - start) * speed;
        frames.push(now - last);
        last = now;
      }
      return frames;
    },
    [SCROLL_SPEED, SCROLL_TIME] as const,
  );

/** The real backend sends photos, which cost a browser less than the local one's drawings. */
const takePhoto = async (browser: Browser) => {
  const page = await browser.newPage({ viewport: { width: 800, height: 300 } });
  await page.goto(`http://localhost:${BACKEND_PORT}/pictures/pepperoni/photo.svg`);
  const photo = await page.screenshot({ type: 'jpeg' });
  await page.close();
  return photo;
};

/** Of a hundred frames, those that a visitor doesn't get to see while the menu runs past. */
const droppedFrames = async (browser: Browser, port: number, photo: Buffer, wait: number) => {
  const page = await browser.newPage({ viewport });
  await page.route('**/pictures/**', route => route.fulfill({ contentType: 'image/jpeg', body: photo }));
  await page.goto(`http://localhost:${port}`);
  await page.getByRole('tab', { name: 'Pizzas' }).waitFor();
  await slowDown(page);
  await page.waitForTimeout(wait);
  const frames = await scroll(page);
  await page.close();
  const due = frames.reduce((sum, time) => sum + Math.max(1, Math.round(time / FRAME)), 0);
  return (100 * (due - frames.length)) / due;
};

const median = (values: readonly number[]) =>
  [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

const measure = async () => {
  const backend = spawn('npx', ['tsx', 'backend/main.ts'], {
    env: { ...process.env, BACKEND_PORT },
    stdio: 'ignore',
    detached: true,
  });
  process.on('exit', () => backend.pid && process.kill(-backend.pid));
  const servers = builds.map(({ name, port, env }) => {
    const folder = `dist/speed/${name}`;
    buildPage(folder, { BACKEND_PORT, ...env });
    return servePage(folder, port);
  });
  const browser = await chromium.launch({ executablePath: findBrowser() });
  const times = builds.map((): number[] => []);
  for (let run = 0; run < RUNS; run += 1) {
    for (const [index, { port }] of builds.entries()) times[index]?.push(await open(browser, port, hasTabs));
  }
  const [shell = 0, app = 0] = times.map(median);
  console.log(`shell ${Math.round(shell)} ms, app ${Math.round(app)} ms: ${(app / shell).toFixed(2)} times`);
  const menu: number[] = [];
  for (let run = 0; run < RUNS; run += 1) menu.push(await open(browser, 8311, hasMenu));
  console.log(`the menu shows after ${Math.round(median(menu))} ms`);
  const photo = await takePhoto(browser);
  const dropped: [atOnce: number[], later: number[]] = [[], []];
  for (let run = 0; run < RUNS; run += 1) {
    dropped[0].push(await droppedFrames(browser, 8311, photo, 0));
    dropped[1].push(await droppedFrames(browser, 8311, photo, LOOK));
  }
  const [atOnce = 0, later = 0] = dropped.map(median).map(Math.round);
  console.log(`a fast scroll over the menu drops ${later} of 100 frames, ${atOnce} right after the start`);
  const empty: number[] = [];
  for (let run = 0; run < RUNS; run += 1) empty.push(await waitForPicture(browser, 8311));
  console.log(`on a slow line something shows after ${Math.round(median(empty))} ms`);
  await browser.close();
  for (const server of servers) server.close();
  process.exit(0);
};

measure();
