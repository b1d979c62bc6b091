import { deviceStorage } from './deviceStorage';
import { createQueue } from './queue';
import type { TextStorage } from './types';

const parsed = (text: string | null): unknown => {
  try {
    return text === null ? null : JSON.parse(text);
  } catch {
    return null;
  }
};

/** A record kept as JSON. One that can't be read, or has another form, counts as absent. */
export interface DeviceRecord<Value> {
  get: () => Promise<Value | null>;
  set: (value: Value) => Promise<void>;
  remove: () => Promise<void>;
  /** Writes what `change` makes of the record, and gives it back; changes to one record follow one another. */
  update: (change: (value: Value | null) => Value) => Promise<Value>;
}

export const deviceRecord = <Value>(
  key: string,
  hasForm: (value: unknown) => value is Value,
  storage: TextStorage = deviceStorage,
): DeviceRecord<Value> => {
  const inOrder = createQueue();
  const read = async () => {
    const value = parsed(await storage.get(key).catch(() => null));
    return hasForm(value) ? value : null;
  };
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
