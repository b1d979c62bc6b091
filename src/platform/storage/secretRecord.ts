import { protectedStorage } from './protectedStorage';
import { deviceRecord } from './records';

type Secrets<Name extends string> = Readonly<Record<Name, string>>;

const isAnything = (_: unknown): _ is unknown => true;

/** The text in ordinary storage that shows that the secrets are complete. */
const KEPT = 'kept';

const isComplete = <Name extends string>(value: unknown, names: readonly Name[]): value is Secrets<Name> =>
  typeof value === 'object' &&
  value !== null &&
  names.every(name => typeof Reflect.get(value, name) === 'string');

/**
 * Stores several secrets together. Each is in protected storage under a key of its own. Ordinary storage marks the
 * record as complete, because a phone's keychain survives the removal of the app, and a write can be interrupted. An
 * older record that is still in ordinary storage is moved.
 */
export const secretRecord = <Name extends string>(
  key: string,
  names: readonly Name[],
  /** Converts a record from ordinary storage that has an older form. */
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
    /** The keys of the secrets. Unlike the record's own key, they are only removed together with the record. */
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
