import { deviceStorage } from './deviceStorage';
import { protectedStorage } from './protectedStorage';
import { secretRecord } from './secretRecord';

const record = secretRecord('@Test:secrets', ['one', 'other']);

beforeEach(() => record.remove());

test('a record that lay open is moved into protected storage', async () => {
  await deviceStorage.set('@Test:secrets', JSON.stringify({ one: 'a', other: 'b', more: 'c' }));
  expect(await record.get()).toMatchObject({ one: 'a', other: 'b' });
  expect(await deviceStorage.get('@Test:secrets')).toBe('"kept"');
  expect(await record.get()).toEqual({ one: 'a', other: 'b' });
});

test('secrets of different writes are never mixed', async () => {
  await record.set({ one: 'a', other: 'b' });
  const write = jest.spyOn(protectedStorage, 'set').mockRejectedValueOnce(new Error('The phone is off'));
  await expect(record.set({ one: 'c', other: 'd' })).rejects.toThrow();
  write.mockRestore();
  expect(await record.get()).toBeNull();
});

test('what an uninstalled app has left behind doesn’t count', async () => {
  await record.set({ one: 'a', other: 'b' });
  await deviceStorage.remove('@Test:secrets');
  expect(await record.get()).toBeNull();
});
