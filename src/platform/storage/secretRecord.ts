import { protectedStorage } from './protectedStorage';
import { deviceRecord } from './records';

type Secrets<Name extends string> = Readonly<Record<Name, string>>;

const isAnything = (_: unknown): _ is unknown => true;

/** What ordinary storage holds in place of the secrets. */
const KEPT = 'kept';

const isComplete = <Name extends string>(value: unknown, names: readonly Name[]): value is Secrets<Name> =>
  typeof value === 'object' &&
  value !== null &&
  names.every(name => typeof Reflect.get(value, name) === 'string');

/**
 * Secrets that belong together and are kept, read and removed as one. Each lies in protected storage under a
 * key of its own; ordinary storage says that they are all there, since a phone's keychain outlives the app
 * and a write may be cut off halfway. A record that still lies open in ordinary storage is moved over.
 */
export const secretRecord = <Name extends string>(
  key: string,
  names: readonly Name[],
  /** What an open record stands for, where it has another form. */
  fromOpen: (record: unknown) => unknown = record => record,
) => {
  const mark = deviceRecord(key, isAnything);
  const keyOf = (name: Name) => `${key}.${name}`;

  const protect = async (secrets: Secrets<Name>) => {
    await Promise.all(names.map(name => protectedStorage.set(keyOf(name), secrets[name])));
    await mark.set(KEPT);
  };

  const readProtected = async () => {
    const texts = await Promise.all(
      names.map(async name => [name, await protectedStorage.get(keyOf(name)).catch(() => null)] as const),
    );
    return Object.fromEntries(texts);
  };

  return {
    /** Where each secret lies. Unlike the record's own key, these are removed only with the record. */
    keys: names.map(keyOf),
    get: async (): Promise<Secrets<Name> | null> => {
      const kept = await mark.get();
      const secrets = kept === KEPT ? await readProtected() : fromOpen(kept);
      if (!isComplete(secrets, names)) return null;
      if (kept !== KEPT) await protect(secrets).catch(() => undefined);
      return secrets;
    },
    set: async (secrets: Secrets<Name>) => {
      await mark.remove();
      await protect(secrets);
    },
    remove: async () => {
      await Promise.all([mark.remove(), ...names.map(name => protectedStorage.remove(keyOf(name)))]);
    },
  };
};
