/*
 * Implements the directory's operations, keyed by the names that requests use. Each one is wrapped
 * so that its input is checked against a schema before its code runs. The work is shared out:
 * sign-ins, codes and tokens have their own modules, while the rules for account status and
 * password changes are kept here. Helpers report failure by throwing, so the order of calls
 * decides what has already changed when an operation is refused.
 */
import { z } from 'zod';
import { check } from '../../core/check';
import type { Scene } from '../../core/scene';
import { isPassword, isStrongPassword, storePassword } from '../../rules/passwords';
import { type Account, poolOf } from '../../state/directory';
import { deliverCode, redeemCode } from './codes';
import { fail } from './failure';
import { findAccount, finishSignIn, signInWithPassword, startSignIn } from './signIn';
import { ownerOfAccessToken, refreshSession } from './tokens';

/**
 * Input is unknown to the caller because each operation checks its own. One that returns nothing
 * is answered with an empty object.
 */
type Operation = (scene: Scene, input: unknown) => unknown;

/** Declares an operation. Unknown fields are ignored, because sign-in libraries add some of their own. */
const operation =
  <Schema extends z.ZodType>(
    schema: Schema,
    run: (scene: Scene, input: z.output<Schema>) => unknown,
  ): Operation =>
  (scene, input) =>
    run(scene, check(schema, input)) ?? {};

const text = z.string();
/**
 * A literal, so a request for another attribute already fails the schema check.
 */
const phoneAttribute = z.literal('phone_number');

/**
 * AuthFlow decides which parameters are required, and the switch in InitiateAuth relies on that to
 * read them without further checks. The refresh flow has two accepted names.
 */
const authentication = z.discriminatedUnion('AuthFlow', [
  z.object({
    AuthFlow: z.literal('USER_SRP_AUTH'),
    AuthParameters: z.object({ USERNAME: text, SRP_A: text }),
  }),
  z.object({
    AuthFlow: z.literal('USER_PASSWORD_AUTH'),
    AuthParameters: z.object({ USERNAME: text, PASSWORD: text }),
  }),
  z.object({
    AuthFlow: z.enum(['REFRESH_TOKEN_AUTH', 'REFRESH_TOKEN']),
    AuthParameters: z.object({ REFRESH_TOKEN: text }),
  }),
]);

const claim = z.object({
  ChallengeName: z.literal('PASSWORD_VERIFIER'),
  ChallengeResponses: z.object({
    USERNAME: text,
    PASSWORD_CLAIM_SECRET_BLOCK: text,
    PASSWORD_CLAIM_SIGNATURE: text,
    TIMESTAMP: text,
  }),
});

function checkStrength(password: string) {
  if (!isStrongPassword(password)) {
    fail('InvalidPasswordException', 'Password did not conform with policy');
  }
}

/**
 * The pool and the account id go into the stored form along with the password. A later isPassword
 * call is given the same two values, so they have to stay the same for an account.
 */
function setPassword({ world }: Scene, account: Account, password: string) {
  account.password = storePassword(poolOf(world.country), account.id, password);
}

/**
 * Used by both ways to renew a session, which therefore give the same answer.
 */
const refreshed = ({ world }: Scene, refreshToken: string) => ({
  ChallengeParameters: {},
  AuthenticationResult: refreshSession(world, refreshToken),
});

export const operations: Record<string, Operation> = {
  InitiateAuth: operation(authentication, (scene, input) => {
    const { world } = scene;
    switch (input.AuthFlow) {
      case 'USER_SRP_AUTH':
        return startSignIn(world, input.AuthParameters.USERNAME, input.AuthParameters.SRP_A);
      case 'USER_PASSWORD_AUTH':
        return signInWithPassword(world, input.AuthParameters.USERNAME, input.AuthParameters.PASSWORD);
      // Only the two names of the refresh flow are left here, so REFRESH_TOKEN is known to exist.
      default:
        return refreshed(scene, input.AuthParameters.REFRESH_TOKEN);
    }
  }),

  RespondToAuthChallenge: operation(claim, ({ world }, { ChallengeResponses: responses }) =>
    finishSignIn(world, {
      username: responses.USERNAME,
      secretBlock: responses.PASSWORD_CLAIM_SECRET_BLOCK,
      signature: responses.PASSWORD_CLAIM_SIGNATURE,
      timestamp: responses.TIMESTAMP,
    }),
  ),

  GetTokensFromRefreshToken: operation(z.object({ RefreshToken: text }), (scene, { RefreshToken }) =>
    refreshed(scene, RefreshToken),
  ),

  ConfirmSignUp: operation(
    z.object({ Username: text, ConfirmationCode: text }),
    ({ world }, { Username, ConfirmationCode }) => {
      const account = findAccount(world, Username);
      // Comes before the code is redeemed, so a confirmed account neither spends a code nor
      // collects wrong tries.
      if (account.status !== 'UNCONFIRMED') {
        fail('NotAuthorizedException', `User cannot be confirmed. Current status is ${account.status}`);
      }
      // Throws on a wrong code, which leaves the account unconfirmed. The status may change only
      // after this call.
      redeemCode(account, 'sign_up', ConfirmationCode);
      account.status = 'CONFIRMED';
    },
  ),

  ResendConfirmationCode: operation(z.object({ Username: text }), ({ world, clock }, { Username }) => {
    const account = findAccount(world, Username);
    if (account.status !== 'UNCONFIRMED') {
      fail('InvalidParameterException', 'User is already confirmed.');
    }
    return deliverCode(world, account, 'sign_up', clock.now());
  }),

  ForgotPassword: operation(z.object({ Username: text }), ({ world, clock }, { Username }) => {
    const account = findAccount(world, Username);
    // Covers accounts without any password too, as there would be nothing to reset.
    if (account.status === 'UNCONFIRMED' || !account.password) {
      fail('InvalidParameterException', 'Cannot reset password: there is no verified e-mail or password');
    }
    return deliverCode(world, account, 'password', clock.now());
  }),

  ConfirmForgotPassword: operation(
    z.object({ Username: text, ConfirmationCode: text, Password: text }),
    (scene, { Username, ConfirmationCode, Password }) => {
      const account = findAccount(scene.world, Username);
      // Has to come before redeemCode, which deletes a right code. In the other order, a password
      // that is too weak would cost the customer the code.
      checkStrength(Password);
      redeemCode(account, 'password', ConfirmationCode);
      setPassword(scene, account, Password);
      // Also lifts RESET_REQUIRED, the status that makes passwordOf refuse every sign-in.
      account.status = 'CONFIRMED';
    },
  ),

  ChangePassword: operation(
    z.object({ AccessToken: text, PreviousPassword: text, ProposedPassword: text }),
    (scene, { AccessToken, PreviousPassword, ProposedPassword }) => {
      const { world } = scene;
      const account = ownerOfAccessToken(world, AccessToken);
      if (PreviousPassword === '') fail('InvalidParameterException', 'previousPassword: must not be empty');
      const stored = account.password;
      // An account without a stored password gets the same refusal as a wrong previous password.
      if (!stored || !isPassword(poolOf(world.country), account.id, PreviousPassword, stored)) {
        fail('NotAuthorizedException', 'Incorrect username or password.');
      }
      // The new password is judged only after the old one has proved right.
      checkStrength(ProposedPassword);
      setPassword(scene, account, ProposedPassword);
    },
  ),

  GetUserAttributeVerificationCode: operation(
    z.object({ AccessToken: text, AttributeName: phoneAttribute }),
    ({ world, clock }, { AccessToken }) =>
      deliverCode(world, ownerOfAccessToken(world, AccessToken), 'phone', clock.now()),
  ),

  VerifyUserAttribute: operation(
    z.object({ AccessToken: text, AttributeName: phoneAttribute, Code: text }),
    ({ world }, { AccessToken, Code }) => redeemCode(ownerOfAccessToken(world, AccessToken), 'phone', Code),
  ),

  RevokeToken: operation(z.object({ Token: text }), ({ world: { directory } }, { Token }) => {
    // An unknown token changes nothing and isn't an error. Access tokens of the session end as
    // well, because ownerOfAccessToken looks for the refresh token they came from.
    directory.refreshTokens = directory.refreshTokens.filter(one => one.token !== Token);
  }),

  GlobalSignOut: operation(z.object({ AccessToken: text }), ({ world }, { AccessToken }) => {
    const { directory } = world;
    // The token has to be resolved while its session still exists. The filter then removes all
    // sessions of the account, including the one that made this call.
    const { id } = ownerOfAccessToken(world, AccessToken);
    directory.refreshTokens = directory.refreshTokens.filter(one => one.account_id !== id);
  }),
};
