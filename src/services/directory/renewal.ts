import { now } from '@utils/clock';
import { noLaterThan } from '@utils/noLaterThan';
import { askDirectory } from './askDirectory';
import { getSession, replaceTokens, type Session, type StoredTokens } from './credentials';

const MAX_AGE_MS = 3600 * 1000;

/** So long may requests wait for new tokens; then they go out with the old ones. */
const REFRESH_TIMEOUT_MS = 10_000;

const isCurrent = ({ receivedAt }: Session) => now().getTime() - receivedAt < MAX_AGE_MS;

const renew = async (old: StoredTokens) => {
  const answer = await askDirectory(pool => pool.refresh(old));
  if (!answer.ok) return old;
  const fresh = { ...answer.data, username: old.username };
  await replaceTokens(old, fresh);
  return fresh;
};

let renewal: { of: string; tokens: Promise<StoredTokens> } | undefined;

/** One renewal serves all who ask while it runs. */
const sharedRenewal = (old: StoredTokens) => {
  if (renewal?.of !== old.refreshToken) {
    const tokens = noLaterThan(REFRESH_TIMEOUT_MS, renew(old), old).finally(() => {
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
