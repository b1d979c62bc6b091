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

const isList = (value: unknown): value is number[] => Array.isArray(value);

test('changes of one record that are made at once all count', async () => {
  const record = deviceRecord('@Test:list', isList, slowStorage());
  const append = (entry: number) => record.update(list => [...(list ?? []), entry]);
  await Promise.all([append(1), append(2), append(3)]);
  expect(await record.get()).toEqual([1, 2, 3]);
});

test.each([
  ['nothing stored', {}],
  ['a text that is no JSON', { '@Test:list': '{half' }],
  ['a value of another form', { '@Test:list': '{"501":true}' }],
])('with %s the record is absent', async (_, texts: Record<string, string>) => {
  expect(await deviceRecord('@Test:list', isList, slowStorage(texts)).get()).toBeNull();
});
