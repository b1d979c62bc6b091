import { deviceStorage } from './deviceStorage';
import type { TextStorage } from './types';

const parsed = <Value>(text: string | null): Value | null => {
  if (text === null) return null;
  try {
    return JSON.parse(text) as Value;
  } catch {
    return null;
  }
};

/** A record kept as JSON. One that can't be read counts as absent. */
export interface DeviceRecord<Value> {
  get: () => Promise<Value | null>;
  set: (value: Value) => Promise<void>;
  remove: () => Promise<void>;
  /** Writes what `change` makes of the record; changes to one record follow one another. */
  update: (change: (value: Value | null) => Value) => Promise<void>;
}

export const deviceRecord = <Value>(
  key: string,
  storage: TextStorage = deviceStorage,
): DeviceRecord<Value> => {
  let lastChange: Promise<unknown> = Promise.resolve();
  const inOrder = <Result>(step: () => Promise<Result>): Promise<Result> => {
    const result = lastChange.then(step);
    lastChange = result.catch(() => undefined);
    return result;
  };
  const read = async () => parsed<Value>(await storage.get(key).catch(() => null));
  return {
    get: () => inOrder(read),
    set: value => inOrder(() => storage.set(key, JSON.stringify(value))),
    remove: () => inOrder(() => storage.remove(key)),
    update: change => inOrder(async () => storage.set(key, JSON.stringify(change(await read())))),
  };
};
