/** One sheet of the pictures whose names hold a word, to see whether they belong together. */
import { writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { pictures } from './pictures';
import { toSvg } from './svg';

const [wanted = '', ground = '#ececec', zoom = '1'] = process.argv.slice(2);

const cells = Object.entries(pictures)
  .filter(([name]) => name.includes(wanted))
  .map(([name, drawing]) => {
    const source = `data:image/svg+xml;base64,${Buffer.from(toSvg(drawing)).toString('base64')}`;
    return `<figure><img src="${source}" width="${drawing.width * Number(zoom)}"><figcaption>${name}</figcaption></figure>`;
  });

const page = `<style>body{display:flex;flex-wrap:wrap;gap:14px;align-items:end;font:10px sans-serif;background:${ground}}
figure{margin:0;text-align:center}img{display:block;margin:auto;max-width:300px;max-height:260px}</style>${cells.join('')}`;

const write = async (file: string) => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const tab = await browser.newPage({ viewport: { width: 1400, height: 900 }, deviceScaleFactor: 1.5 });
  await tab.setContent(page);
  writeFileSync(file, await tab.screenshot({ fullPage: true }));
  await browser.close();
  console.log(file);
};

write('/tmp/pictures.png');
