import AsyncStorage from '@react-native-async-storage/async-storage';
import type { StoredTokens } from './credentials';

const refresh = jest.fn();
jest.doMock('./pool', () => ({ refresh }));

const NOW = Date.parse('2024-05-03T18:00:00Z');

const jwt = (sub: string, age: number, origin_jti = 'first') =>
  `e30.${btoa(JSON.stringify({ sub, iat: NOW / 1000 - age, name: sub, origin_jti }))}.signature`;

const tokensOf = (name: string, age = 0): StoredTokens => ({
  idToken: jwt(name, age),
  accessToken: jwt(name, age),
  refreshToken: `refresh-${name}`,
  username: `${name}@mail.com`,
});

const ana = tokensOf('ana', 3600);
const renewed = { ...tokensOf('ana'), username: ana.username };
const beto = tokensOf('beto');

/** Starts the app's session code with the device's records. */
const start = () => {
  const load = () => {
    const { setClock } = require('@utils/clock') as typeof import('@utils/clock');
    setClock(() => new Date(NOW));
    return {
      ...(require('./credentials') as typeof import('./credentials')),
      ...(require('./inSession') as typeof import('./inSession')),
      ...(require('./renewal') as typeof import('./renewal')),
      ...(require('../http/clients') as typeof import('../http/clients')),
    };
  };
  let loaded: ReturnType<typeof load> | undefined;
  jest.isolateModules(() => {
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    loaded = load();
  });
  if (!loaded) throw new Error('Nothing was loaded');
  const app = loaded;
  return {
    ...app,
    /** Returns the token with which a request is sent that was prepared with this one. */
    check: async (token: string) => {
      const request = { method: 'GET', baseUrl: '', path: '', headers: { Authorization: `Bearer ${token}` } };
      await app.inSession(request, async () => ({ ok: true, data: undefined }));
      return request.headers.Authorization.slice('Bearer '.length);
    },
    nextAuthorization: async () => {
      const fetch = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response());
      await app.api.get('/');
      return new Headers(fetch.mock.lastCall?.[1]?.headers).get('Authorization');
    },
  };
};

const keep = (tokens: StoredTokens) => AsyncStorage.setItem('@Auth:token', JSON.stringify(tokens));

beforeEach(async () => {
  await AsyncStorage.clear();
  refresh.mockReset().mockResolvedValue(renewed);
});

test.each([
  [3599, 0],
  [3600, 1],
])('tokens issued %i s ago are renewed %i times, whoever asks', async (age, times) => {
  const old = tokensOf('ana', age);
  await keep(old);
  const app = start();
  const sent = await Promise.all([app.check(old.idToken), app.check(old.idToken)]);
  const expected = times ? renewed.idToken : old.idToken;
  expect(sent).toEqual([expected, expected]);
  expect(refresh).toHaveBeenCalledTimes(times);
});

test('renewed tokens serve all later requests, on a device whose clock is wrong too', async () => {
  await keep(ana);
  const app = start();
  refresh.mockResolvedValue({ ...renewed, idToken: jwt('ana', 9999) });
  await app.check(ana.idToken);
  expect(await app.nextAuthorization()).toBe(`Bearer ${jwt('ana', 9999)}`);
  expect(await app.check(ana.idToken)).toBe(jwt('ana', 9999));
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(await start().getTokens()).toMatchObject({ idToken: jwt('ana', 9999), username: 'ana@mail.com' });
});

test.each<[string, (app: ReturnType<typeof start>) => Promise<void>, StoredTokens | null, string | null]>([
  ['the customer has signed out', app => app.removeTokens(), null, null],
  ['somebody else has signed in', app => app.setTokens(beto), beto, `Bearer ${beto.idToken}`],
  ['a guest has come', app => app.setGuestToken('guest-7'), null, 'Bearer guest-7'],
])(
  'a renewal that ends after %s serves only the request that was waiting for it',
  async (_, change, tokens, authorization) => {
    await keep(ana);
    const app = start();
    let finish: (tokens: object) => void = () => undefined;
    const asked = new Promise<void>(ask => {
      refresh.mockImplementation(() => {
        ask();
        return new Promise(resolve => {
          finish = resolve;
        });
      });
    });
    const sent = app.check(ana.idToken);
    await asked;
    await change(app);
    finish(renewed);
    expect(await sent).toBe(renewed.idToken);
    expect(await app.getTokens()).toEqual(tokens);
    expect(await app.nextAuthorization()).toBe(authorization);
  },
);

test('a request goes with its old token when there is no new one, and doesn’t wait for ever', async () => {
  await keep(ana);
  refresh.mockRejectedValueOnce(new Error('No network'));
  expect(await start().check(ana.idToken)).toBe(ana.idToken);

  jest.useFakeTimers();
  refresh.mockReturnValue(new Promise(() => undefined));
  const sent = start().check(ana.idToken);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect(await sent).toBe(ana.idToken);
});

test.each([
  ['a guest', 'guest-7'],
  ['a customer who has left', beto.idToken],
  ['the customer who is signing in anew', jwt('ana', 0, 'second')],
])('a request of %s doesn’t get the token that is kept', async (_, token) => {
  await keep(ana);
  expect(await start().check(token)).toBe(token);
});

test.each([
  ['no JSON', '{half'],
  ['tokens that are none', JSON.stringify({ ...ana, idToken: 'x' })],
  ['a token missing', JSON.stringify({ ...ana, refreshToken: undefined })],
])('a record with %s counts as none', async (_, record) => {
  await AsyncStorage.setItem('@Auth:token', record);
  const app = start();
  expect(await app.getTokens()).toBeNull();
  expect(await app.check(ana.idToken)).toBe(ana.idToken);
});

test('a guest stays one after a new start, until somebody signs in', async () => {
  await start().setGuestToken('guest-7');
  const app = start();
  expect(await app.getGuestToken()).toBe('guest-7');
  await app.setTokens(beto);
  expect(await start().getGuestToken()).toBeNull();
});

describe('a token that the backend refuses within its first hour', () => {
  const fresh = tokensOf('ana', 60);

  /**
   * Sends two requests at once to a backend that accepts only these tokens. When it is asked who the customer is, it
   * accepts those in `welcome`.
   */
  const sendTwo = async (accepted: readonly string[], token = fresh.idToken, welcome = accepted) => {
    const app = start();
    const onRenewed = jest.fn();
    app.onRefusedTokenRenewed(onRenewed);
    app.api.setSender(app.inSession);
    app.setAuthHeader(token);
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
      const sent = new Headers(init?.headers).get('Authorization')?.slice('Bearer '.length) ?? '';
      return new Response('{}', {
        status: (String(url).endsWith('/users/me') ? welcome : accepted).includes(sent) ? 200 : 401,
      });
    });
    const statuses = (await Promise.all([app.api.get('/'), app.api.get('/')])).map(({ status }) => status);
    return { app, statuses, session: await app.getSessionState(), told: onRenewed.mock.calls.length };
  };

  const [noAnswer, refusal] = ['NetworkError', 'NotAuthorizedException'].map(name =>
    Object.assign(new Error(name), { name }),
  );
  test.each([
    ['is renewed once, and each request is sent again', renewed, [renewed.idToken], 200, 'current', 1],
    ['ends the session if the directory refuses', refusal, [], 401, 'ended', 0],
    ['ends the session if its successor is refused too', renewed, [], 401, 'ended', 1],
    ['may be renewed later if the directory is silent', noAnswer, [], 401, 'renewable', 0],
  ])('%s', async (_, answer, accepted, status, session, told) => {
    await keep(fresh);
    if (answer instanceof Error) refresh.mockRejectedValue(answer);
    const result = await sendTwo(accepted);
    expect(result).toMatchObject({ statuses: [status, status], session, told });
  });

  test.each([
    ['a customer’s', fresh.idToken, renewed.idToken, 1],
    ['a guest’s', 'guest-7', 'guest-7', 0],
  ])('for another reason, %s, is still a session', async (_, token, present, renewals) => {
    if (token === fresh.idToken) await keep(fresh);
    else await start().setGuestToken(token);
    const { app, statuses, session } = await sendTwo([], token, [present]);
    expect([statuses, session]).toEqual([[401, 401], 'current']);
    await app.api.get('/');
    expect(await app.nextAuthorization()).toBe(`Bearer ${present}`);
    expect(refresh).toHaveBeenCalledTimes(renewals);
  });

  test('and is a guest’s is forgotten, because nobody can renew it', async () => {
    await start().setGuestToken('guest-7');
    const { app, statuses } = await sendTwo([], 'guest-7');
    expect([statuses, await app.getGuestToken()]).toEqual([[401, 401], null]);
    expect(await app.nextAuthorization()).toBeNull();
  });
});
