import type { Request } from '../http/client';
import { bearer, headers } from '../http/clients';
import type { ApiResponse } from '../http/response';
import { type Claims, claimsOf } from './claims';
import { doubtToken, endSession, refuseToken, WHO_AM_I } from './credentials';
import { currentTokens } from './renewal';

const UNAUTHORIZED = 401;

const tokenOf = (request: Request) => (request.headers[headers.AUTHORIZATION] ?? '').replace(/^Bearer /, '');

const isSameSession = (one: Claims | null, other: Claims | null) =>
  one !== null && one.sub === other?.sub && one.origin_jti === other.origin_jti;

/**
 * Gives the request the session's current token, and returns whether that is another one. Requests of guests and
 * visitors, of a customer who has signed out since, and of one who is signing in again are left unchanged.
 */
const updateToken = async (request: Request): Promise<boolean> => {
  const old = tokenOf(request);
  const claims = claimsOf(old);
  const tokens = claims && (await currentTokens());
  if (!tokens || !isSameSession(claims, claimsOf(tokens.idToken))) return false;
  request.headers[headers.AUTHORIZATION] = bearer(tokens.idToken);
  return tokenOf(request) !== old;
};

/**
 * Sends a request with a valid token. Whether a token is valid is the backend's word, because the device's clock may be
 * wrong: if the token is refused, it is renewed, and the request is sent once more. The backend doesn't process a
 * request that it refuses, so nothing can happen twice. If that doesn't help, the request may have been refused for
 * another reason. Only the question who the customer is decides about the session.
 */
export const inSession = async <Answer extends ApiResponse>(
  request: Request,
  send: () => Promise<Answer>,
): Promise<Answer> => {
  await updateToken(request);
  const answer = await send();
  if (answer.status !== UNAUTHORIZED) return answer;
  const isRenewable = await refuseToken(tokenOf(request));
  if (isRenewable && !(await updateToken(request))) return answer;
  const last = isRenewable ? await send() : answer;
  if (last.status === UNAUTHORIZED) {
    const conclude = request.path === WHO_AM_I ? endSession : doubtToken;
    await conclude(tokenOf(request));
  }
  return last;
};
