import { apiConstants } from '@constants/apiErrors';
import { now } from '@utils/clock';
import { errorCodeOf } from '@utils/errorCode';
import { noLaterThan } from '@utils/noLaterThan';
import { type ApiResponse, mapData } from '../http/response';
import { askDirectory } from './askDirectory';
import { getSession, replaceTokens, type Session, type StoredTokens } from './credentials';

const MAX_AGE_MS = 3600 * 1000;

/** So long may requests wait for new tokens; then they go out with the old ones. */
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

let renewal: { of: string; tokens: Promise<StoredTokens> } | undefined;

/** One renewal serves all who ask while it runs. */
const sharedRenewal = (old: StoredTokens) => {
  if (renewal?.of !== old.refreshToken) {
    const renewed = renew(old).then(answer => (answer.ok ? answer.data : old));
    const tokens = noLaterThan(REFRESH_TIMEOUT_MS, renewed, old).finally(() => {
      if (renewal?.tokens === tokens) renewal = undefined;
    });
    renewal = { of: old.refreshToken, tokens };
  }
  return renewal.tokens;
};

/** The tokens of whoever is signed in, renewed when they have grown old; the old ones where that fails. */
export const currentTokens = async (): Promise<StoredTokens | null> => {
  const session = await getSession();
  if (!session || isCurrent(session)) return session?.tokens ?? null;
  return sharedRenewal(session.tokens);
};

/**
 * Whether only the age of the customer's tokens can be why the backend has refused them: new ones are to be had, or it
 * isn't known that they aren't.
 */
export const canRenewTokens = async (): Promise<boolean> => {
  const session = await getSession();
  if (!session || isCurrent(session)) return false;
  const answer = await noLaterThan(REFRESH_TIMEOUT_MS, renew(session.tokens), null);
  return !answer || answer.ok || errorCodeOf(answer.problem) !== apiConstants.NotAuthorizedException;
};
