/*
 * Checks that `keepIn` carries records and time over a restart, and that it refuses a damaged file
 * without overwriting it. Both tests use one file in a temporary folder, removed at the end.
 */
import { mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { startBackend } from '../test/client';
import { keepIn } from './savedFile';

const folder = mkdtempSync(join(tmpdir(), 'records-'));
const file = join(folder, 'records.json');

// `keepIn` saves in an interval, so the fake timers have to be there before it is called.
beforeAll(() => jest.useFakeTimers({ now: new Date('2024-08-01T12:00:00Z') }));
afterAll(() => {
  jest.useRealTimers();
  rmSync(folder, { recursive: true });
});

test('the next start continues with the stored records and time', async () => {
  const first = startBackend();
  keepIn(file, first.backend);
  first.backend.setClock({ now: new Date('2024-05-03T13:00:00Z'), speed: 60 });
  await first.call('PATCH', '//control/data/users/501', { name: 'Ana Nueva' });
  await first.call('PATCH', '//control/data/settings?country=pa', {
    pizza_variants_translator: { thin: 'X' },
  });
  // One save interval. At speed 60 these two seconds move the backend's clock from 13:00 to 13:02.
  jest.advanceTimersByTime(2000);

  // The day between the two runs must not count: 13:02 is still expected.
  jest.setSystemTime(new Date('2024-08-02T12:00:00Z'));
  const { backend } = startBackend();
  keepIn(file, backend);
  expect(backend.clock.state()).toEqual({ now: '2024-05-03T13:02:00.000Z', speed: 60 });
  expect(backend.scene('cl').world.people.users[0]).toMatchObject({ id: 501, name: 'Ana Nueva' });
});

test.each(['{"cl": {"count', '{"cl": {"people": {"users": {}}}}', '[]', ''])(
  'a damaged file is named and left as it is: %s',
  text => {
    writeFileSync(file, text);
    expect(() => keepIn(file, startBackend().backend)).toThrow(file);
    expect(readFileSync(file, 'utf8')).toBe(text);
  },
);
