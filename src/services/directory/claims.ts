import { isRecord } from '@utils/records';

/** The fields of a token that the app reads. Times are in seconds since 1970. */
export interface Claims {
  sub: string;
  iat: number;
  /** The id of the session, which remains when its tokens are renewed. */
  origin_jti?: string;
}

const isClaims = (value: unknown): value is Claims & Record<string, unknown> =>
  isRecord(value) && typeof value.sub === 'string' && typeof value.iat === 'number';

/** Reads the claims of a JWT. Returns null for any other text, such as a guest's token. */
export const claimsOf = (token: string): Claims | null => {
  const payload = token.split('.')[1] ?? '';
  try {
    const claims: unknown = JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/')));
    return isClaims(claims) ? claims : null;
  } catch {
    return null;
  }
};
