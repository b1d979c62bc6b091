import { createHash, randomBytes } from 'node:crypto';
import { readToken, signToken } from '../../core/jwt';
import type { World } from '../../core/world';
import { type Account, poolOf } from '../../state/directory';
import { fail } from './failure';

const LIFETIME_S = 3600;

export const clientOf = ({ country }: World) => `crustova-${country}`;

/** Returns an id for the session that its tokens can contain. The refresh token can't be derived from it. */
const originOf = (refreshToken: string) =>
  createHash('sha256').update(refreshToken).digest('hex').slice(0, 32);

/** Creates an ID token and an access token. `ExpiresIn` is in seconds. */
function issueTokens(world: World, account: Account, refreshToken: string) {
  const now = Math.floor(Date.now() / 1000);
  const common = {
    sub: account.id,
    iss: `https://cognito-idp.us-east-1.amazonaws.com/us-east-1_${poolOf(world.country)}`,
    auth_time: now,
    iat: now,
    exp: now + LIFETIME_S,
    jti: randomBytes(8).toString('hex'),
    origin_jti: originOf(refreshToken),
  };
  const { secret } = world.directory;
  const { id, email, name } = account;
  const idClaims = { aud: clientOf(world), email, name, 'cognito:username': id, token_use: 'id' as const };
  const accessClaims = { client_id: clientOf(world), username: id, token_use: 'access' as const };
  return {
    IdToken: signToken({ ...common, ...idClaims }, secret),
    AccessToken: signToken({ ...common, ...accessClaims }, secret),
    ExpiresIn: LIFETIME_S,
    TokenType: 'Bearer',
  };
}

export function startSession(world: World, account: Account) {
  const RefreshToken = `r-${randomBytes(24).toString('base64url')}`;
  world.directory.refreshTokens.push({ token: RefreshToken, account_id: account.id });
  return { ...issueTokens(world, account, RefreshToken), RefreshToken };
}

const accountOf = ({ directory }: World, id: string | undefined) =>
  directory.accounts.find(account => account.id === id);

export function refreshSession(world: World, refreshToken: string) {
  const session = world.directory.refreshTokens.find(one => one.token === refreshToken);
  const account = accountOf(world, session?.account_id);
  return account
    ? issueTokens(world, account, refreshToken)
    : fail('NotAuthorizedException', 'Invalid Refresh Token');
}

/**
 * Returns the account of an access token, which expires with its session. An ID token remains valid after that, because
 * the services that accept it only check its signature.
 */
export function ownerOfAccessToken(world: World, token: string): Account {
  const { secret, refreshTokens } = world.directory;
  const claims = readToken(token, secret);
  const valid = claims?.token_use === 'access' && claims.exp * 1000 > Date.now();
  const account = valid ? accountOf(world, claims.sub) : undefined;
  if (!account) return fail('NotAuthorizedException', 'Invalid Access Token');
  return refreshTokens.some(one => originOf(one.token) === claims?.origin_jti)
    ? account
    : fail('NotAuthorizedException', 'Access Token has been revoked');
}
