/*
 * Goes through the sign-in with a provider as the app does. `choose` posts the customer's decision
 * and reads the code from the redirect, `redeem` exchanges the code for tokens, and `me` asks for
 * the customer with the new token, so each step needs the result of the one before. The verifier
 * ties the first two together: its hash goes out with the request, and the verifier itself only
 * with the code.
 */
import { createHash } from 'node:crypto';
import { z } from 'zod';
import { startBackend } from '../../test/client';

const { app, backend, call, directory } = startBackend();

// Sign-ins add accounts and codes to the backend that all these tests share.
afterEach(() => backend.reset());

const verifier = 'a-secret-that-only-the-app-knows-0123456789';
/**
 * The challenge is a SHA-256 hash of 32 bytes, which base64url writes in 43 characters, just the
 * minimum that `signInRequest` demands.
 */
const request = {
  identity_provider: 'Google',
  response_type: 'code',
  client_id: 'crustova-es',
  redirect_uri: 'crustova://social',
  scope: 'openid email',
  state: 's1',
  code_challenge: createHash('sha256').update(verifier).digest('base64url'),
  code_challenge_method: 'S256',
};

const post = (path: string, fields: Record<string, string>) =>
  app.request(`/es/hosted/oauth2/${path}`, { method: 'POST', body: new URLSearchParams(fields) });

async function choose(choice: Record<string, string>) {
  const answer = await post('authorize', { ...request, ...choice });
  return new URL(answer.headers.get('location') ?? '').searchParams;
}

const redeem = (code: string, code_verifier = verifier) => {
  const { client_id, redirect_uri } = request;
  return post('token', { grant_type: 'authorization_code', client_id, redirect_uri, code, code_verifier });
};

const me = async (tokens: Response) => {
  // A refused exchange has no `id_token`, so the test stops here and not at the later call.
  const { id_token } = z.object({ id_token: z.string() }).parse(await tokens.json());
  return call('GET', '/users/me', undefined, {
    country: 'es',
    headers: { authorization: `Bearer ${id_token}` },
  });
};

test('a new e-mail becomes a customer without phone, once the app has shown its secret', async () => {
  const answer = await choose({ email: 'Nina@mail.com' });
  expect(answer.get('state')).toBe('s1');
  const code = answer.get('code') ?? '';
  const { body } = await me(await redeem(code));
  expect(body).toMatchObject({
    email: 'nina@mail.com',
    name: 'Nina',
    phone: null,
    accept_privacy_policies: false,
  });
  // The first exchange has removed the code, so the same request fails the second time.
  expect(await redeem(code)).toMatchObject({ status: 400 });
});

test('a stolen code doesn’t sign anybody in', async () => {
  const answer = await choose({ email: 'sol@mail.com' });
  // The code is a valid one. Only the verifier differs from the one whose hash was sent with the
  // request.
  expect(await redeem(answer.get('code') ?? '', 'another-secret')).toMatchObject({ status: 400 });
});

test('the app learns that the customer has cancelled', async () => {
  expect(Object.fromEntries(await choose({ cancel: 'true' }))).toEqual({
    error: 'access_denied',
    state: 's1',
  });
});

test('codes go to the app and to nobody else', async () => {
  // The host name merely begins with "localhost". The address is refused because the whole name
  // has to match.
  const redirect_uri = 'https://localhost.evil.example/';
  const answer = await post('authorize', { ...request, redirect_uri, email: 'ana@mail.com' });
  expect(answer.status).toBe(400);
});

test('a password that was set before the e-mail address was confirmed stops working', async () => {
  const answer = await choose({ email: 'nuevo@mail.com' });
  expect(await me(await redeem(answer.get('code') ?? ''))).toMatchObject({ status: 200 });
  const AuthParameters = { USERNAME: 'nuevo@mail.com', PASSWORD: 'Clave123!' };
  // The sign-in through the provider leaves an account without a password, so this password has
  // nothing left to match.
  const { body } = await directory('InitiateAuth', { AuthFlow: 'USER_PASSWORD_AUTH', AuthParameters }, 'es');
  expect(body).toMatchObject({ __type: 'NotAuthorizedException' });
});
