/**
 * Finishes the page of the browser build: it says from where the page may load what, so that no script but its own ever
 * runs, leaves what only later screens share for later, fetches the letters beside the code, and shows the brand until
 * that is there. If the connection breaks meanwhile, the page loads again.
 */
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { buildKeys } from '../config/buildKeys';
import { contentPolicy } from './contentPolicy';

const [file = ''] = process.argv.slice(2);

/**
 * Runs in the page, and loads it again if one of its first scripts gets lost: after 3 seconds, and then after pauses that
 * grow to a minute. Only these scripts are deferred. The app itself asks again for those that it loads later.
 */
const loadAgain = `{
  let isLost = false;
  addEventListener('error', ({ target }) => { isLost ||= target.defer; }, true);
  addEventListener('DOMContentLoaded', () => {
    const pause = isLost ? Math.min(2 * (sessionStorage.loadAgain || 1500), 60000) : '';
    sessionStorage.loadAgain = pause;
    if (isLost) setTimeout(() => location.reload(), pause);
  });
}`;
const hash = createHash('sha256').update(loadAgain).digest('base64');
const policy = contentPolicy(buildKeys()).replace("script-src 'self'", `$& 'sha256-${hash}'`);

/** The app runs it itself, once the first screen's code is there. */
const withoutSharedCode = (page: string) =>
  page.replace(
    /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/,
    '<meta name="shared-code" content="$1">',
  );

const filesIn = (folder: string) => {
  const place = join(dirname(file), folder);
  return existsSync(place) ? readdirSync(place).map(name => `/${folder}/${name}`) : [];
};

const fonts = filesIn('assets/src/app/assets/fonts');
/** Most starts lead there. */
const menu = filesIn('_expo/static/js/web').filter(path => /\/menu-\w+\.js$/.test(path));

const preloads = [
  ...fonts.map(path => `<link rel="preload" as="font" href="${path}" crossorigin>`),
  ...menu.map(path => `<link rel="preload" as="script" href="${path}" fetchpriority="low">`),
];

/** It lies behind the app, whose first screen covers it. */
const logo = readFileSync('src/app/assets/logo_horizontal_color_green.svg', 'utf8')
  .trim()
  .replace(/[%#]/g, encodeURIComponent);
const look = `body { margin: 0 } #root { background: url('data:image/svg+xml,${logo}') center no-repeat }`;

const page = withoutSharedCode(readFileSync(file, 'utf8'));
writeFileSync(
  file,
  page
    .replace(
      '<head>',
      () =>
        `<head>\n    <meta http-equiv="Content-Security-Policy" content="${policy}"><script>${loadAgain}</script>`,
    )
    .replace('</head>', `<style>${look}</style>${preloads.join('\n')}</head>`),
);
console.log(`${file} loads by these rules: ${policy}`);
