import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { servePage } from './builtPage';

const outside = mkdtempSync(join(tmpdir(), 'page-'));
const folder = join(outside, 'built');
mkdirSync(folder);
writeFileSync(join(folder, 'index.html'), 'the app');
writeFileSync(join(outside, 'secret'), 'a secret');

const server = servePage(folder, 0);

beforeAll(() => once(server, 'listening'));

afterAll(() => {
  server.close();
  rmSync(outside, { recursive: true });
});

test('requests from other computers are refused', () => {
  expect(server.address()).toMatchObject({ address: expect.stringMatching(/^(127\.0\.0\.1|::1)$/) });
});

test.each(['/', '/..%2fsecret', '/%'])('%s opens the app, and no file beside it', async path => {
  const { port } = server.address() as AddressInfo;
  expect(await (await fetch(`http://localhost:${port}${path}`)).text()).toBe('the app');
});
