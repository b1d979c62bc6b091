import { apiConstants } from '@constants/apiErrors';
import { now } from '@utils/clock';
import { errorCodeOf } from '@utils/errorCode';
import { noLaterThan } from '@utils/noLaterThan';
import { api, lookUp } from '../http/clients';
import { type ApiResponse, mapData } from '../http/response';
import { askDirectory } from './askDirectory';
import {
  endSession,
  getSession,
  isInDoubt,
  replaceTokens,
  type Session,
  type StoredTokens,
  WHO_AM_I,
} from './credentials';

const MAX_AGE_MS = 3600 * 1000;

/** How long requests wait for a renewed token, in milliseconds. After that they are sent with the old one. */
const REFRESH_TIMEOUT_MS = 10_000;

/** The directory's errors that no later attempt cures, for instance because the account was deleted. */
const ENDS: readonly unknown[] = [
  apiConstants.NotAuthorizedException,
  apiConstants.UserNotFoundException,
  apiConstants.UserNotConfirmedException,
  apiConstants.PasswordResetRequiredException,
];

const isCurrent = ({ receivedAt, objection }: Session) =>
  !objection && now().getTime() - receivedAt < MAX_AGE_MS;

let tellRenewal = () => {};

/** Sets what happens when a token is renewed that the backend had refused. */
export const onRefusedTokenRenewed = (listener: () => void) => {
  tellRenewal = listener;
};

const renew = async ({ tokens: old, objection }: Session): Promise<ApiResponse<StoredTokens>> => {
  const answer = mapData(await askDirectory(pool => pool.refresh(old)), fresh => ({
    ...fresh,
    username: old.username,
  }));
  if (answer.ok) {
    await replaceTokens(old, answer.data);
    if (objection) tellRenewal();
  } else if (ENDS.includes(errorCodeOf(answer.problem))) {
    await endSession(old.idToken);
  }
  return answer;
};

let renewal: { of: string; answer: Promise<ApiResponse<StoredTokens>> } | undefined;

/** Renews the tokens once for all requests that wait for it. */
const sharedRenewal = (session: Session) => {
  const of = session.tokens.refreshToken;
  if (renewal?.of !== of) {
    const late: ApiResponse<StoredTokens> = { ok: false, problem: 'TIMEOUT_ERROR' };
    const answer = noLaterThan(REFRESH_TIMEOUT_MS, renew(session), late).finally(() => {
      if (renewal?.answer === answer) renewal = undefined;
    });
    renewal = { of, answer };
  }
  return renewal.answer;
};

/**
 * Returns the customer's tokens, renewed if they have expired or were refused. If the renewal fails, the old ones are
 * returned.
 */
export const currentTokens = async (): Promise<StoredTokens | null> => {
  const session = await getSession();
  if (!session || isCurrent(session) || session.objection === 'ended') return session?.tokens ?? null;
  const answer = await sharedRenewal(session);
  return answer.ok ? answer.data : session.tokens;
};

/**
 * Checks the customer's session. It counts as `ended` only if the directory or the backend says so: the customer must
 * then sign in again.
 */
export const getSessionState = async (): Promise<'current' | 'renewable' | 'ended'> => {
  await currentTokens();
  // The answer to this call ends the session, if the token itself is refused.
  if (await isInDoubt()) await api.get(WHO_AM_I, undefined, lookUp);
  const session = await getSession();
  if (!session || isCurrent(session)) return 'current';
  return session.objection === 'ended' ? 'ended' : 'renewable';
};
