/** One sheet of all pictures at the size in which they are shown, to see whether they belong together. */
import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { pictures } from './pictures';
import { toSvg } from './svg';

const wanted = process.argv.slice(2);

const cells = Object.entries(pictures)
  .filter(([name]) => wanted.length === 0 || wanted.some(part => name.includes(part)))
  .map(([name, drawing]) => {
    const source = `data:image/svg+xml;base64,${Buffer.from(toSvg(drawing)).toString('base64')}`;
    return `<figure><img src="${source}" width="${drawing.width}" height="${drawing.height}"><figcaption>${name}</figcaption></figure>`;
  });

const page = `<style>body{display:flex;flex-wrap:wrap;gap:16px;align-items:end;font:11px sans-serif;background:white}
figure{margin:0;text-align:center}img{display:block;margin:auto;max-width:420px;height:auto}</style>${cells.join('')}`;

const write = async (file: string) => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const tab = await browser.newPage({ viewport: { width: 1400, height: 900 }, deviceScaleFactor: 1.5 });
  await tab.setContent(page);
  writeFileSync(file, await tab.screenshot({ fullPage: true }));
  await browser.close();
  console.log(file);
};

write('/tmp/pictures.png');
