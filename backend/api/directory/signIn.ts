/*
 * Signs customers in, either in two steps with a challenge or in one with the password itself.
 * startSignIn stores a challenge in the directory, and finishSignIn needs that same challenge to
 * check the client's proof. Both ways look up the account first, then its password, and end in
 * openSession, which issues the tokens.
 */
import type { World } from '../../core/world';
import { challenge, isPassword, isRightClaim } from '../../rules/passwords';
import { type Account, poolOf } from '../../state/directory';
import { fail } from './failure';
import { startSession } from './tokens';

/** The number of unfinished sign-ins that are stored. */
const OPEN_CHALLENGES = 100;

/**
 * Throws, so it can stand wherever a value is expected, such as after "??".
 */
const wrongCredentials = () => fail('NotAuthorizedException', 'Incorrect username or password.');

/**
 * Accepts the id as well as the e-mail address, because startSignIn gives the client the id as its
 * USERNAME for the second step.
 */
export const findAccount = ({ directory }: World, username: string) =>
  directory.accounts.find(account => account.email === username || account.id === username) ??
  fail('UserNotFoundException', 'User does not exist.');

/** Starts a session after the right password, unless the account is still unconfirmed. */
function openSession(world: World, account: Account) {
  if (account.status === 'UNCONFIRMED') fail('UserNotConfirmedException', 'User is not confirmed.');
  return { ChallengeParameters: {}, AuthenticationResult: startSession(world, account) };
}

function passwordOf(account: Account) {
  // Refuses before any password is compared, so even the right one leads to the reset.
  if (account.status === 'RESET_REQUIRED') {
    fail('PasswordResetRequiredException', 'Password reset required for the user');
  }
  return account.password ?? wrongCredentials();
}

export function startSignIn(world: World, username: string, clientPublic: string) {
  const account = findAccount(world, username);
  const started =
    challenge(passwordOf(account), clientPublic) ?? fail('InvalidParameterException', 'Invalid SRP_A');
  const { directory } = world;
  // Appends the new challenge and keeps the latest 100. The 101st pushes out the oldest, whose
  // sign-in then has to start again.
  directory.challenges = [...directory.challenges, { ...started, account_id: account.id }].slice(
    -OPEN_CHALLENGES,
  );
  return {
    ChallengeName: 'PASSWORD_VERIFIER',
    ChallengeParameters: {
      SALT: passwordOf(account).salt,
      SRP_B: started.serverPublic,
      SECRET_BLOCK: started.secretBlock,
      USERNAME: account.id,
      USER_ID_FOR_SRP: account.id,
    },
  };
}

/**
 * The first two fields find the account and its challenge. The other two are passed on to
 * isRightClaim as the proof.
 */
interface Claim {
  username: string;
  secretBlock: string;
  signature: string;
  timestamp: string;
}

export function finishSignIn(world: World, { username, secretBlock, ...claim }: Claim) {
  const { directory, country } = world;
  const account = findAccount(world, username);
  const started = directory.challenges.find(
    one => one.secretBlock === secretBlock && one.account_id === account.id,
  );
  if (!started) return wrongCredentials();
  // Removed before the claim is checked, so a challenge serves for one try, whether that succeeds
  // or not.
  directory.challenges = directory.challenges.filter(one => one !== started);
  return isRightClaim(poolOf(country), account.id, passwordOf(account), started, claim)
    ? openSession(world, account)
    : wrongCredentials();
}

/** Signs in with the password itself, which is meant for scripts. */
export function signInWithPassword(world: World, username: string, password: string) {
  const account = findAccount(world, username);
  return isPassword(poolOf(world.country), account.id, password, passwordOf(account))
    ? openSession(world, account)
    : wrongCredentials();
}
