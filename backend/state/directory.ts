import { createHash, randomBytes } from 'node:crypto';
import type { Country } from '../../wire/sets';
import { customerNames } from '../data/customers';
import { type Challenge, type StoredPassword, storePassword } from '../rules/passwords';

export const providers = ['Facebook', 'Google', 'SignInWithApple'] as const;

/** The purpose of a code that was sent by e-mail. */
export type CodePurpose = 'sign_up' | 'password' | 'phone';

/** An account in the user directory. */
export interface Account {
  /** The same as the user's `external_id`. */
  id: string;
  email: string;
  name: string;
  status: 'CONFIRMED' | 'UNCONFIRMED' | 'RESET_REQUIRED';
  /** The password; absent for accounts of social providers. */
  password?: StoredPassword;
  provider?: (typeof providers)[number];
  /** The data from the sign-up. They are copied to the user's record at the first call with a token. */
  profile?: { phone: string; birthdate: string | null; subscription: boolean };
  /** The codes that haven't been used yet, and the number of wrong attempts. */
  codes: { [purpose in CodePurpose]?: number };
}

interface Grant {
  code: string;
  account_id: string;
  redirect_uri: string;
  /** SHA-256 of the secret that only the app knows. */
  code_challenge: string;
  /** The time at which it expires, in milliseconds. */
  until: number;
}

interface Directory {
  /** Signs the tokens of this country. */
  secret: string;
  accounts: Account[];
  refreshTokens: { token: string; account_id: string }[];
  challenges: (Challenge & { account_id: string })[];
  /** Sign-ins on the hosted page whose code hasn't been turned into tokens yet. */
  grants: Grant[];
  /** Accounts of the former system that nobody has linked yet. */
  legacy: { email: string; name: string }[];
}

const SAMPLE_PASSWORD = 'Clave123!';
const samplePasswords = new Map<string, StoredPassword>();

export const poolOf = (country: Country) => `${country.charAt(0).toUpperCase()}${country.slice(1)}000001`;

/** Creates a sample password once per run, because the calculation would slow down each reset. */
function samplePassword(country: Country, id: string) {
  const key = `${country} ${id}`;
  const salt = createHash('md5').update(key).digest();
  const stored = samplePasswords.get(key) ?? storePassword(poolOf(country), id, SAMPLE_PASSWORD, salt);
  samplePasswords.set(key, stored);
  return stored;
}

export function createDirectory(country: Country): Directory {
  const names = customerNames[country];
  const account = (id: string, who: keyof typeof names, rest: Partial<Account> = {}): Account => ({
    id,
    email: `${who}@mail.com`,
    name: names[who],
    status: 'CONFIRMED',
    password: samplePassword(country, id),
    codes: {},
    ...rest,
  });
  return {
    secret: randomBytes(32).toString('hex'),
    accounts: [
      account('u-501', 'ana'),
      account('u-502', 'beto'),
      account('u-503', 'carla'),
      account('u-504', 'sol', { provider: 'Google', password: undefined }),
      account('u-505', 'nuevo', { status: 'UNCONFIRMED', codes: { sign_up: 0 } }),
      account('u-506', 'clave', { status: 'RESET_REQUIRED', codes: { password: 0 } }),
    ],
    refreshTokens: [],
    challenges: [],
    grants: [],
    legacy: [{ email: 'antiguo@mail.com', name: names.antiguo }],
  };
}
