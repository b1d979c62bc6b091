import { isOnline } from '@platform/connection';
import { api, contactFormApi, removeUserHeaders, setAuthHeader, setEmailHeader } from './clients';
import { apiSetup } from './setup';

jest.mock('@platform/connection', () => ({ isOnline: jest.fn(async () => true) }));

const fetch = jest.spyOn(globalThis, 'fetch');

const answer = (status: number, body?: string) => {
  fetch.mockImplementation(async () => new Response(body, { status, headers: { 'X-Guest-Token': 'g1' } }));
};

beforeEach(() => {
  fetch.mockClear();
  answer(200);
});

test('two payments go to the second version, and nothing else, however they overlap', async () => {
  const paths = [
    '/orders/1/payments/webpay',
    '/users/me',
    '/orders/1/payments/ingenico/create_oneclick',
    '/users/cards/oneclick/init_inscription',
  ];
  await Promise.all(paths.map(path => api.post(path)));
  expect(fetch.mock.calls.map(([url]) => String(url).replace('http://localhost:4010/cl/api', ''))).toEqual(
    paths.map((path, index) => `/${index % 2 ? 'v1' : 'v2'}${path}`),
  );
});

test('requests say who sends them while somebody is signed in', async () => {
  const sent = async () => {
    await api.get('/');
    return fetch.mock.lastCall?.[1]?.headers;
  };
  const always = {
    Accept: 'application/json',
    'X-PLATFORM': 'app',
    'APP-OS': 'android',
    'APP-VERSION': '5.9.0',
  };
  setAuthHeader('t1');
  setEmailHeader('Ana@mail.com');
  expect(await sent()).toEqual({ ...always, Authorization: 'Bearer t1', 'X-USER-EMAIL': 'Ana@mail.com' });
  removeUserHeaders();
  expect(await sent()).toEqual(always);
});

test('queries and bodies are sent as they are given', async () => {
  await contactFormApi.get('/requests.json', { email: 'ana+1@mail.com', page: 2, kind: undefined });
  expect(fetch.mock.lastCall?.[0]).toBe(
    'http://localhost:4010/cl/contact/requests.json?email=ana%2B1%40mail.com&page=2',
  );
  await api.post('/orders', { dispatch_method: 'in_store' });
  expect(fetch.mock.lastCall?.[1]?.body).toBe('{"dispatch_method":"in_store"}');
});

describe('an answer', () => {
  const [unreadable, refused] = [{ problem: 'UNREADABLE_ANSWER' }, { problem: 'REFUSED' }];
  test.each([
    [200, '{"user_id":1}', undefined, { data: { user_id: 1 } }],
    [200, '<html>', undefined, unreadable],
    [200, '', undefined, unreadable],
    [200, 'null', undefined, unreadable],
    [204, undefined, 'optional', { ok: true, data: undefined }],
    [200, '<html>', 'optional', unreadable],
    [200, 'OK', 'unread', { ok: true }],
    [422, '{"code":1049}', undefined, refused],
    [500, '{"errors":{"code":"1005"}}', 'unread', refused],
    [408, '{"code":1042}', undefined, { problem: 'CLIENT_ERROR' }],
    [404, '{"message":"no Route"}', undefined, { problem: 'CLIENT_ERROR' }],
    [502, '<html>', undefined, { problem: 'SERVER_ERROR' }],
  ] as const)('with status %s and body %s, where one is %s', async (status, body, wanted, expected) => {
    answer(status, body);
    expect(await api.get('/', undefined, { answer: wanted })).toMatchObject({
      ...expected,
      status,
      headers: { 'x-guest-token': 'g1' },
    });
  });

  test.each([
    [true, 'CONNECTION_ERROR'],
    [false, 'NETWORK_ERROR'],
  ])('that never comes, with a network: %s', async (online, problem) => {
    jest.spyOn(console, 'warn').mockImplementation();
    jest.mocked(isOnline).mockResolvedValueOnce(online);
    fetch.mockRejectedValue(new TypeError('Failed to fetch'));
    expect(await api.get('/')).toEqual({ ok: false, problem });
  });

  test.each([
    ['a minute', undefined, 60_000],
    ['as long as the request allows', { timeout: 20_000 }, 20_000],
  ])('that never ends is waited for %s', async (_title, options, limit) => {
    jest.useFakeTimers();
    // On an iPhone that loses its network here, not even an abort ends the reading.
    fetch.mockResolvedValue(Object.assign(new Response(), { text: () => new Promise(() => undefined) }));
    const done = jest.fn();
    api.get('/', undefined, options).then(done);
    await jest.advanceTimersByTimeAsync(limit - 1);
    expect(done).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(done).toHaveBeenCalledWith({ ok: false, problem: 'TIMEOUT_ERROR' });
    expect(fetch.mock.lastCall?.[1]?.signal?.aborted).toBe(true);
    jest.useRealTimers();
  });
});

test('maintenance is told once for each answer, however often the app starts its load', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const onMaintenance = jest.fn();
  apiSetup({ onMaintenance, onSessionRenewed: () => undefined });
  apiSetup({ onMaintenance, onSessionRenewed: () => undefined });
  answer(503);
  expect(await api.get('/')).toMatchObject({ ok: false, status: 503 });
  expect(onMaintenance).toHaveBeenCalledTimes(1);

  warn.mockClear();
  answer(401);
  await api.get('/');
  expect(warn.mock.calls).toEqual([['Unhandled session expiration']]);
});
