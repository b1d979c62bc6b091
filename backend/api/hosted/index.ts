/*
 * Plays the sign-in of an identity provider for the app, from the page to the tokens. The page
 * posts a decision: a cancellation goes straight back to the app, while an e-mail address leads to
 * an account and a code. The code is stored as a grant in `world.directory.grants` and travels to
 * the app in a redirect. The app then exchanges it for the tokens of a new session. Each service
 * checks the client id before it does anything else.
 */
import { createHash, randomBytes } from 'node:crypto';
import { z } from 'zod';
import type { Area } from '../../core/area';
import { refuseField } from '../../core/refusal';
import { Reply } from '../../core/reply';
import { service } from '../../core/service';
import { newId, type World } from '../../core/world';
import { showPage } from '../../pages/layout';
import type { Account } from '../../state/directory';
import { clientOf, startSession } from '../directory/tokens';
import { signInPage } from './page';
import { ownAddress, type SignInRequest, signInRequest } from './request';

const CODE_LIFETIME_MS = 5 * 60 * 1000;

/** Like the pages of real providers, ours cuts the tie to the window that has opened it. */
const apart = { 'cross-origin-opener-policy': 'same-origin' };

/** Returns to the app with the result of the sign-in. */
function goTo(address: string, answer: Record<string, string> = {}) {
  const query = new URLSearchParams(answer).toString();
  const location = query ? `${address}${address.includes('?') ? '&' : '?'}${query}` : address;
  // Status 303 makes the browser open the address with GET, even after a posted form.
  return new Response(null, { status: 303, headers: { location } });
}

/**
 * Each world accepts a single client id, such as "crustova-es" for Spain.
 */
function checkClient(world: World, client: string) {
  if (client !== clientOf(world)) refuseField('client_id: unknown client');
}

/**
 * Returns the account for an e-mail address that a provider has confirmed. An unconfirmed account with this address is
 * replaced, because somebody else may have created it, and would still know its password.
 */
function accountFor(world: World, email: string, provider: Account['provider']): Account {
  const { directory } = world;
  // The addresses are compared exactly, which relies on `decision` having put the typed one in
  // lower case. An account that is found stays as it is, even if it came from another provider.
  const known = directory.accounts.find(one => one.email === email && one.status !== 'UNCONFIRMED');
  if (known) return known;
  const [word = email] = email.split('@');
  const account: Account = {
    id: `u-${newId(world)}`,
    email,
    // Apple tells the name only once, and only if the customer agrees.
    name: provider === 'SignInWithApple' ? '' : word.charAt(0).toUpperCase() + word.slice(1),
    status: 'CONFIRMED',
    provider,
    codes: {},
  };
  // Filtering by address removes the unconfirmed account, if there is one, so the address occurs
  // only once in the list.
  directory.accounts = [...directory.accounts.filter(one => one.email !== email), account];
  return account;
}

/**
 * The grant remembers the address and the challenge of the request, because `redeemGrant` has to
 * compare both with what the app sends later.
 */
function grantCode({ directory }: World, account: Account, request: SignInRequest) {
  const code = randomBytes(16).toString('hex');
  const { redirect_uri, code_challenge } = request;
  const until = Date.now() + CODE_LIFETIME_MS;
  directory.grants.push({ code, account_id: account.id, redirect_uri, code_challenge, until });
  return code;
}

/**
 * The page sends either `cancel` or `email`. The union takes the first shape that fits, so a form
 * with both counts as cancelled.
 */
const decision = z.union([
  signInRequest.extend({ cancel: z.literal('true') }),
  signInRequest.extend({ email: z.email().toLowerCase() }),
]);

const tokenRequest = z.object({
  grant_type: z.literal('authorization_code'),
  client_id: z.string(),
  code: z.string(),
  redirect_uri: z.string(),
  code_verifier: z.string(),
});

/** Exchanges a code for its account. A code works once, and only for the app and the address that requested it. */
function redeemGrant({ directory }: World, request: z.infer<typeof tokenRequest>) {
  const grant = directory.grants.find(one => one.code === request.code);
  // The grant is removed before it is checked, so a failed attempt uses up the code as well. If no
  // grant was found, the filter keeps the whole list.
  directory.grants = directory.grants.filter(one => one !== grant);
  const challenge = createHash('sha256').update(request.code_verifier).digest('base64url');
  // An unknown code ends at the first comparison, since `undefined` never equals the challenge.
  // That is why the following lines can read `grant` without a question mark.
  const fits =
    grant?.code_challenge === challenge &&
    grant.redirect_uri === request.redirect_uri &&
    grant.until > Date.now();
  return fits ? directory.accounts.find(account => account.id === grant.account_id) : undefined;
}

export const hostedArea: Area = {
  services: [
    service({
      method: 'GET',
      path: '/hosted/oauth2/authorize',
      query: signInRequest,
      answer({ world, query }) {
        checkClient(world, query.client_id);
        // Unconfirmed accounts are not offered for a click. Their address can still be typed into
        // the page, and then `accountFor` replaces them.
        const accounts = world.directory.accounts.filter(account => account.status === 'CONFIRMED');
        return showPage(signInPage(world.country, query, accounts), apart);
      },
    }),
    service({
      method: 'POST',
      path: '/hosted/oauth2/authorize',
      body: decision,
      answer({ world, body }) {
        checkClient(world, body.client_id);
        const { redirect_uri, state } = body;
        // After this line, TypeScript knows that the body has an `email`. The state goes back in
        // both cases, so that the app can match the answer to its request.
        if ('cancel' in body) return goTo(redirect_uri, { error: 'access_denied', state });
        const account = accountFor(world, body.email, body.identity_provider);
        return goTo(redirect_uri, { code: grantCode(world, account, body), state });
      },
    }),
    service({
      method: 'POST',
      path: '/hosted/oauth2/token',
      body: tokenRequest,
      answer({ world, body }) {
        checkClient(world, body.client_id);
        const account = redeemGrant(world, body);
        // An unknown, used or expired code, a wrong verifier and a different address all get the
        // same answer.
        if (!account) return new Reply(400, { error: 'invalid_grant' });
        // The session uses other names for its fields than OAuth does, so they are translated
        // below.
        const { IdToken, AccessToken, RefreshToken, ExpiresIn, TokenType } = startSession(world, account);
        return {
          id_token: IdToken,
          access_token: AccessToken,
          refresh_token: RefreshToken,
          expires_in: ExpiresIn,
          token_type: TokenType,
        };
      },
    }),
    service({
      method: 'GET',
      path: '/hosted/logout',
      query: z.object({ client_id: z.string(), logout_uri: ownAddress }),
      answer({ world, query }) {
        checkClient(world, query.client_id);
        // `ownAddress` has already limited the target to the app and this computer.
        return goTo(query.logout_uri);
      },
    }),
  ],
};
