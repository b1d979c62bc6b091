import { deviceStorage } from './deviceStorage';
import { createQueue } from './queue';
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
  /** Writes what `change` makes of the record, and gives it back; changes to one record follow one another. */
  update: (change: (value: Value | null) => Value) => Promise<Value>;
}

export const deviceRecord = <Value>(
  key: string,
  storage: TextStorage = deviceStorage,
): DeviceRecord<Value> => {
  const inOrder = createQueue();
  const read = async () => parsed<Value>(await storage.get(key).catch(() => null));
  const write = (value: Value) => storage.set(key, JSON.stringify(value));
  return {
    get: () => inOrder(read),
    set: value => inOrder(() => write(value)),
    remove: () => inOrder(() => storage.remove(key)),
    update: change =>
      inOrder(async () => {
        const changed = change(await read());
        await write(changed);
        return changed;
      }),
  };
};
