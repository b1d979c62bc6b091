import { isRecord } from '@utils/records';

/** What the app reads from a token; the times are seconds since 1970. */
export interface Claims {
  sub: string;
  iat: number;
  /** The session, which renewals go on with. */
  origin_jti?: string;
}

const isClaims = (value: unknown): value is Claims & Record<string, unknown> =>
  isRecord(value) && typeof value.sub === 'string' && typeof value.iat === 'number';

/** The claims of a JWT, or null for any other text, such as a guest's token. */
export const claimsOf = (token: string): Claims | null => {
  const payload = token.split('.')[1] ?? '';
  try {
    const claims: unknown = JSON.parse(atob(payload.replace(/-/g, '+').replace(/_/g, '/')));
    return isClaims(claims) ? claims : null;
  } catch {
    return null;
  }
};
