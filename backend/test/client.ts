import { z } from 'zod';
import type { Country } from '../../wire/sets';
import { createBackend } from '../server';

interface Sender {
  country?: Country;
  headers?: Record<string, string>;
}

interface SignIn {
  country?: Country;
  password?: string;
}

const session = z.object({ AuthenticationResult: z.object({ IdToken: z.string() }) });

/** Creates a backend without a port, with functions that send it requests as the app does. */
export function startBackend() {
  const { app, backend } = createBackend({ jobDuration: 0 });

  /** Sends a request. `path` is below the country's `/api/v1`, or below the root if it starts with "//". */
  async function call(
    method: string,
    path: string,
    body?: unknown,
    { country = 'cl', headers }: Sender = {},
  ) {
    const url = path.startsWith('//') ? path.slice(1) : `/${country}/api/v1${path}`;
    const response = await app.request(url, {
      method,
      headers: {
        'x-platform': 'app',
        'app-os': 'android',
        'app-version': '5.9.0',
        'content-type': 'application/json',
        ...headers,
      },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
    const text = await response.text();
    const answer: unknown = text && JSON.parse(text);
    return { status: response.status, body: answer, headers: response.headers };
  }

  const directory = (operation: string, body: object, country: Country = 'cl') =>
    call(
      'POST',
      `//${country}/directory/`,
      { ClientId: `crustova-${country}`, ...body },
      {
        headers: { 'x-amz-target': `AWSCognitoIdentityProviderService.${operation}` },
      },
    );

  /** Signs in, and returns the headers for further requests. */
  async function signIn(email: string, { country = 'cl', password = 'Clave123!' }: SignIn = {}) {
    const AuthParameters = { USERNAME: email, PASSWORD: password };
    const { body } = await directory(
      'InitiateAuth',
      { AuthFlow: 'USER_PASSWORD_AUTH', AuthParameters },
      country,
    );
    const { AuthenticationResult: tokens } = session.parse(body);
    return { authorization: `Bearer ${tokens.IdToken}`, 'x-user-email': email };
  }

  return { backend, app, call, directory, signIn };
}
