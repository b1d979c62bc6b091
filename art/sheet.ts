/** Draws all pictures whose names contain a word on one sheet, to compare their style. */
import { chromium } from '@playwright/test';
import { palette } from './palette';
import { pictures } from './pictures';
import { toSvg } from './svg';

const [wanted = ''] = process.argv.slice(2);
const file = 'dist/pictures.png';

/** The maximum size of icons. They are also shown three times as large, and on each background that the app uses. */
const ICON = 50;
const grounds = [palette.white, palette.basil500, palette.alto];

const cells = Object.entries(pictures)
  .filter(([name]) => name.includes(wanted))
  .map(([name, drawing]) => {
    const source = `data:image/svg+xml;base64,${Buffer.from(toSvg(drawing)).toString('base64')}`;
    const isIcon = Math.max(drawing.width, drawing.height) <= ICON;
    const images = (isIcon ? [1, 3] : [1]).map(
      size => `<img src="${source}" width="${drawing.width * size}">`,
    );
    const shown = (isIcon ? grounds : [palette.white]).map(
      ground => `<span style="background:${ground}">${images.join('')}</span>`,
    );
    return `<figure>${shown.join('')}<figcaption>${name}</figcaption></figure>`;
  });

const page = `<style>body{display:flex;flex-wrap:wrap;align-content:start;gap:14px;align-items:end;font:10px sans-serif;background:#bbb}
figure{margin:0;text-align:center}span{display:inline-flex;align-items:center;gap:6px;padding:4px}</style>${cells.join('')}`;

const write = async () => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  const tab = await browser.newPage({ viewport: { width: 1400, height: 900 }, deviceScaleFactor: 1.5 });
  await tab.setContent(page);
  await tab.screenshot({ path: file, fullPage: true });
  await browser.close();
  console.log(file);
};

write();
