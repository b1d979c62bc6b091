import { randomBytes } from 'node:crypto';
import type { Country } from '../schemas/sets';

export type Provider = 'Facebook' | 'Google' | 'SignInWithApple';

/** Who can sign in. The password itself isn't kept: salt and verifier are enough to check it. */
export interface Account {
  /** The same as the user's `external_id`. */
  id: string;
  email: string;
  name: string;
  status: 'CONFIRMED' | 'UNCONFIRMED' | 'RESET_REQUIRED';
  /** Absent for accounts that only sign in through a provider. */
  password?: { salt: string; verifier: string };
  provider?: Provider;
}

export interface Directory {
  /** Signs the tokens of this country. */
  secret: string;
  accounts: Account[];
  refreshTokens: { token: string; account_id: string }[];
}

export function createDirectory(_country: Country): Directory {
  return { secret: randomBytes(32).toString('hex'), accounts: [], refreshTokens: [] };
}
