import { deviceRecord } from './records';
import type { TextStorage } from './types';

const slowStorage = (texts: Record<string, string> = {}): TextStorage => ({
  get: async key => texts[key] ?? null,
  set: async (key, text) => {
    await Promise.resolve();
    texts[key] = text;
  },
  remove: async key => {
    delete texts[key];
  },
});

test('changes of one record that are made at once all count', async () => {
  const record = deviceRecord<number[]>('@Test:list', slowStorage());
  const append = (entry: number) => record.update(list => [...(list ?? []), entry]);
  await Promise.all([append(1), append(2), append(3)]);
  expect(await record.get()).toEqual([1, 2, 3]);
});

test.each([
  ['nothing stored', {}],
  ['a text that is no JSON', { '@Test:list': '{half' }],
])('with %s the record is absent', async (_, texts: Record<string, string>) => {
  expect(await deviceRecord('@Test:list', slowStorage(texts)).get()).toBeNull();
});
