import { apiConstants } from '@constants/apiErrors';
import { now } from '@utils/clock';
import { errorCodeOf } from '@utils/errorCode';
import { noLaterThan } from '@utils/noLaterThan';
import { type ApiResponse, mapData } from '../http/response';
import { askDirectory } from './askDirectory';
import { getSession, replaceTokens, type Session, type StoredTokens } from './credentials';

const MAX_AGE_MS = 3600 * 1000;

/** How long requests wait for a renewed token, in milliseconds. After that they are sent with the old one. */
const REFRESH_TIMEOUT_MS = 10_000;

const isCurrent = ({ receivedAt }: Session) => now().getTime() - receivedAt < MAX_AGE_MS;

const renew = async (old: StoredTokens): Promise<ApiResponse<StoredTokens>> => {
  const answer = mapData(await askDirectory(pool => pool.refresh(old)), fresh => ({
    ...fresh,
    username: old.username,
  }));
  if (answer.ok) await replaceTokens(old, answer.data);
  return answer;
};

let renewal: { of: string; answer: Promise<ApiResponse<StoredTokens>> } | undefined;

/** Renews the tokens once for all requests that wait for it. */
const sharedRenewal = (old: StoredTokens) => {
  if (renewal?.of !== old.refreshToken) {
    const late: ApiResponse<StoredTokens> = { ok: false, problem: 'TIMEOUT_ERROR' };
    const answer = noLaterThan(REFRESH_TIMEOUT_MS, renew(old), late).finally(() => {
      if (renewal?.answer === answer) renewal = undefined;
    });
    renewal = { of: old.refreshToken, answer };
  }
  return renewal.answer;
};

/** Returns the customer's tokens, renewed if they have expired. If the renewal fails, the old ones are returned. */
export const currentTokens = async (): Promise<StoredTokens | null> => {
  const session = await getSession();
  if (!session || isCurrent(session)) return session?.tokens ?? null;
  const answer = await sharedRenewal(session.tokens);
  return answer.ok ? answer.data : session.tokens;
};

/**
 * Checks the customer's session. It counts as `ended` only if the directory says so: the customer must then sign in
 * again.
 */
export const getSessionState = async (): Promise<'current' | 'renewable' | 'ended'> => {
  const session = await getSession();
  if (!session || isCurrent(session)) return 'current';
  const answer = await sharedRenewal(session.tokens);
  const isRefused = !answer.ok && errorCodeOf(answer.problem) === apiConstants.NotAuthorizedException;
  return isRefused ? 'ended' : 'renewable';
};
