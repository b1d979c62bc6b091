import { spawnSync } from 'node:child_process';
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { buildKeys } from '../config/buildKeys';

const keys = {
  ENVIRONMENT: 'production',
  USER_POOL_ID: 'eu-west-1_Pool',
  CLIENT_ID: 'client',
  DOMAIN: 'sign-in.test',
  GOOGLE_MAPS_API_KEY: 'key',
};

test('the page may reach the user pool in its own region', () => {
  const folder = mkdtempSync(join(tmpdir(), 'page-'));
  const file = join(folder, 'index.html');
  writeFileSync(file, '<head></head>');
  spawnSync('npx', ['tsx', 'scripts/finishPage.ts', file], { env: { ...process.env, ...keys } });
  const page = readFileSync(file, 'utf8');
  rmSync(folder, { recursive: true });
  expect(page).toContain('https://cognito-idp.eu-west-1.amazonaws.com');
});

test.each(['API_BASE_URL', 'GOOGLE_MAPS_API_KEY'])('no build is made without %s', key => {
  expect(() => buildKeys({ ...keys, [key]: '' })).toThrow(`A build for production needs ${key}.`);
});
