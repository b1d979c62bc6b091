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

/** A record stored as JSON. If it can't be read or has another form, it counts as absent. */
export interface DeviceRecord<Value> {
  get: () => Promise<Value | null>;
  set: (value: Value) => Promise<void>;
  remove: () => Promise<void>;
  /** Stores the result of `change`, and returns it. Changes of the same record run one after the other. */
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
