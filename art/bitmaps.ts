/** Exports the drawings that phones need as bitmaps: the app's icons, its first screen and the markers on maps. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { type Browser, chromium } from '@playwright/test';
import { mark, wordmark, wordmarkWidth } from './motifs/brand';
import { palette } from './palette';
import { delivery } from './pictures/delivery';
import { orders } from './pictures/orders';
import { type Drawing, drawing, toSvg } from './svg';

const assets = new URL('../src/app/assets/', import.meta.url);

const whiteMark = mark(palette.white, palette.white);

/** Draws the logo in the middle of a square. `share` is its part of the square's width. */
const centred = (share: number, ground = '') => {
  const side = 48 / share;
  const [left, top] = [(48 - side) / 2, (48 - side) / 2];
  return drawing(1024, 1024, `${ground}${whiteMark}`, { viewBox: `${left} ${top} ${side} ${side}` });
};

const app: Readonly<Record<string, { drawing: Drawing; opaque?: boolean; scale?: number }>> = {
  icon: {
    drawing: centred(0.64, `<path d="M-20-20h90v90h-90z" fill="${palette.basil500}"/>`),
    opaque: true,
  },
  android_foreground: { drawing: centred(0.5) },
  notification: { drawing: drawing(24, 24, whiteMark, { viewBox: '0 0 48 48' }), scale: 4 },
  splash: {
    drawing: drawing(160, (160 / wordmarkWidth) * 48, wordmark(), { viewBox: `0 0 ${wordmarkWidth} 48` }),
    scale: 4,
  },
  favicon: { drawing: drawing(48, 48, mark()) },
};

const { map_pin } = delivery;
const { marker_store, marker_courier, marker_end } = orders;
const markers = { map_pin, marker_store, marker_courier, marker_end };

async function write(
  browser: Browser,
  file: string,
  { width, height, ...rest }: Drawing,
  scale: number,
  opaque = false,
) {
  const viewport = { width: Math.ceil(width), height: Math.ceil(height) };
  const tab = await browser.newPage({ viewport, deviceScaleFactor: scale });
  const page = `<style>body{margin:0}svg{display:block}</style>${toSvg({ width, height, ...rest })}`;
  await tab.setContent(page);
  writeFileSync(new URL(file, assets), await tab.screenshot({ omitBackground: !opaque }));
  await tab.close();
}

async function writeAll() {
  for (const folder of ['app/', 'markers/']) mkdirSync(new URL(folder, assets), { recursive: true });
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  for (const [name, { drawing: shown, scale = 1, opaque }] of Object.entries(app)) {
    await write(browser, `app/${name}.png`, shown, scale, opaque);
  }
  for (const [name, shown] of Object.entries(markers)) {
    for (const scale of [1, 2, 3]) {
      await write(browser, `markers/${name}${scale === 1 ? '' : `@${scale}x`}.png`, shown, scale);
    }
  }
  await browser.close();
}

writeAll();
