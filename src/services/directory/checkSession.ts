import type { Request } from '../http/client';
import { bearer, headers } from '../http/clients';
import { claimsOf } from './claims';
import { currentTokens } from './renewal';

const subjectOf = (authorization = '') => claimsOf(authorization)?.sub;

/**
 * Gives a request of the signed-in customer a token that still counts. Those of guests and visitors, and of
 * a customer who has signed out since, go as they are.
 */
export const checkSession = async (request: Request) => {
  const subject = subjectOf(request.headers[headers.AUTHORIZATION]);
  if (!subject) return;
  const tokens = await currentTokens();
  if (tokens && subjectOf(tokens.idToken) === subject) {
    request.headers[headers.AUTHORIZATION] = bearer(tokens.idToken);
  }
};
