import type { User } from '../state/people';
import { userOf } from '../state/registration';
import type { Identity } from './access';
import { readToken } from './jwt';
import { refuse } from './refusal';
import type { World } from './world';

const platform = { 'x-platform': /^app$/, 'app-os': /^(android|ios)$/, 'app-version': /^\d+\.\d+\.\d+$/ };

/** Every call of the chain's backend says which app it comes from. */
export function checkPlatform(headers: Headers) {
  for (const [name, known] of Object.entries(platform)) {
    const value = headers.get(name);
    if (value !== null && known.test(value)) continue;
    const message = `${name.toUpperCase()}: ${value === null ? 'missing' : `unknown value "${value}"`}`;
    refuse(400, 1003, 'PARAMETER_MISSING', { message });
  }
}

function ownerOf(world: World, token: string): User | string {
  const { users, guestTokens } = world.people;
  const guest = guestTokens.find(one => one.token === token);
  if (guest) return users.find(user => user.id === guest.user_id) ?? 'Authorization: unknown guest';
  const { secret, accounts } = world.directory;
  const claims = readToken(token, secret);
  if (!claims) return 'Authorization: unknown token';
  if (claims.token_use !== 'id') return 'Authorization: an access token, where the ID token is needed';
  if (claims.exp * 1000 < Date.now()) return 'Authorization: expired token';
  const account = accounts.find(one => one.id === claims.sub);
  return account ? userOf(world, account) : 'Authorization: unknown account';
}

/** Finds the user whom the headers name, and checks whether they agree with each other. */
export function identify(world: World, headers: Headers, mark: (text: string) => void): Identity {
  const authorization = headers.get('authorization');
  const userId = headers.get('x-userid');
  const email = headers.get('x-user-email');
  const named = userId !== null;
  if (!authorization) return { user: undefined, named, problem: undefined };

  const owner = ownerOf(world, authorization.replace(/^Bearer /, ''));
  if (typeof owner === 'string') return { user: undefined, named, problem: owner };
  // The app only learns the e-mail address of a new session from the first answer, so this header may be outdated.
  if (email && email.toLowerCase() !== owner.email.toLowerCase()) mark(`X-USER-EMAIL: not ${owner.email}`);
  const problem = named && userId !== owner.external_id ? 'X-USERID: not the owner of the token' : undefined;
  return { user: owner, named, problem };
}
