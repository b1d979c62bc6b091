import type { Request } from '../http/client';
import { bearer, headers } from '../http/clients';
import { type Claims, claimsOf } from './claims';
import { currentTokens } from './renewal';

const isSameSession = (one: Claims | null, other: Claims | null) =>
  one !== null && one.sub === other?.sub && one.origin_jti === other.origin_jti;

/**
 * Renews the token of a request if it has expired. Requests of guests and visitors, of a customer who has signed out
 * since, and of one who is signing in again are left unchanged.
 */
export const checkSession = async (request: Request) => {
  const claims = claimsOf(request.headers[headers.AUTHORIZATION] ?? '');
  if (!claims) return;
  const tokens = await currentTokens();
  if (tokens && isSameSession(claims, claimsOf(tokens.idToken))) {
    request.headers[headers.AUTHORIZATION] = bearer(tokens.idToken);
  }
};
