/*
 * Tests the control API through a running backend: requests to `/control` set up a fault, a time,
 * a changed record or a push message, and ordinary app requests then show the effect. One backend
 * serves all tests, so each relies on the reset after the one before it. Where timing matters, the
 * tests wait 50 ms of real time.
 */
import { z } from 'zod';
import { startBackend } from '../test/client';

const { app, backend, call, signIn } = startBackend();

// Clears faults, clock and changed data, which would otherwise leak into the next test.
afterEach(() => backend.reset());

const control = (method: string, path: string, body?: unknown) => call(method, `//control${path}`, body);

describe('a fault', () => {
  test('answers as often as it was asked to, in its country only', async () => {
    await control('POST', '/faults', {
      country: 'pt',
      method: 'GET',
      path: '/core_settings',
      times: 1,
      answer: { status: 503 },
    });
    // The call without a country must not use up the single fault set for `pt`. The next one, for
    // `pt`, uses it, and the third is normal again.
    expect(await call('GET', '/core_settings')).toMatchObject({ status: 200 });
    expect(await call('GET', '/core_settings', undefined, { country: 'pt' })).toMatchObject({ status: 503 });
    expect(await call('GET', '/core_settings', undefined, { country: 'pt' })).toMatchObject({ status: 200 });
  });

  test('replaces the result of a job, and the work isn’t done', async () => {
    const headers = await signIn('ana@mail.com');
    // Each `*` stands in for one part of the path, here `oneclick` and `12`. No country is given,
    // so the fault goes to the default, `cl`.
    await control('POST', '/faults', {
      method: 'DELETE',
      path: '/users/cards/*/*',
      job: { status: 422, body: { code: 1057, description: 'ONECLICK_REQUEST_FAILED' } },
    });
    const { body: job } = await call('DELETE', '/users/cards/oneclick/12', undefined, { headers });
    // The DELETE itself still hands out a token; the fault shows only when the job's result is
    // fetched with it.
    const result = await call('GET', '/users_job', undefined, {
      headers: { 'x-job-authorization': z.object({ token: z.string() }).parse(job).token },
    });
    expect(result).toMatchObject({ status: 422, body: { code: 1057 } });
    // Both sample cards are still there, which proves that the failed job removed nothing.
    expect((await call('GET', '/users/cards', undefined, { headers })).body).toHaveLength(2);
  });

  test('also affects outside services', async () => {
    // Sign-in goes through the directory service, so a fault on its path makes `signIn` itself
    // fail.
    await control('POST', '/faults', {
      method: 'POST',
      path: '/directory/InitiateAuth',
      answer: { status: 400, body: { __type: 'LimitExceededException' } },
    });
    await expect(signIn('ana@mail.com')).rejects.toThrow();
  });
});

test('the clock is set and sped up', async () => {
  // 13:10 at -04:00 is 17:10 UTC. The pattern accepts 17:10 to 17:19, which leaves room for the
  // sped-up clock to move on before the answer.
  const { body } = await control('PUT', '/clock', { now: '2024-05-03T13:10:00-04:00', speed: 3600 });
  expect(body).toMatchObject({ now: expect.stringMatching(/^2024-05-03T17:1/), speed: 3600 });
  // At speed 3600, 50 ms become 180 seconds, so the clock should reach about 17:13, past the 17:12
  // expected below.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(backend.clock.now().getTime()).toBeGreaterThan(Date.parse('2024-05-03T17:12:00Z'));
});

test('sample dates are relative to the first time that is set, even after earlier calls', async () => {
  const headers = await signIn('carla@mail.com');
  const now = async () => {
    const { body: me } = await call('GET', '/users/me', undefined, { headers });
    const { body: order } = await call('GET', '/orders/last', undefined, { headers });
    return { me, order };
  };
  // Reads the data before any time is set, so that the dates already exist and have to move when
  // the clock is set.
  await now();
  await control('PUT', '/clock', { now: '2024-05-03T13:00:00Z' });
  const scene = {
    me: { birthdate: '1988-05-03', points: [{ created_at: expect.stringContaining('2024-05-02') }] },
    order: { created_at: expect.stringContaining('2024-05-03') },
  };
  expect(await now()).toMatchObject(scene);
  // Four days later the same scene is expected: only the first set time anchors the sample dates,
  // and later ones let time pass.
  await control('PUT', '/clock', { now: '2024-05-07T13:00:00Z' });
  expect(await now()).toMatchObject(scene);
});

test('a change sets the given fields of a record, and null removes a value', async () => {
  await control('PATCH', '/data/settings', { max_alcohol_items: null, gift_cards_active: false });
  const { body } = await call('GET', '/core_settings');
  expect(body).toMatchObject({ gift_cards_active: false });
  expect(body).not.toHaveProperty('max_alcohol_items');
  // Keys must be spelled as in the record, so the camel-case one is refused with 400, while a user
  // id that doesn't exist gives 404.
  expect(await control('PATCH', '/data/settings', { giftCardsActive: true })).toMatchObject({ status: 400 });
  expect(await control('PATCH', '/data/users/9', { name: 'X' })).toMatchObject({ status: 404 });
});

test('a body with too many levels is refused', async () => {
  // Valid JSON, but 20,000 arrays deep. It is sent as raw text to one app route and one control
  // route, as both have to refuse it.
  const body = '['.repeat(20_000) + ']'.repeat(20_000);
  for (const path of ['/cl/api/v1/users', '/control/reports']) {
    expect(await app.request(path, { method: 'POST', body })).toMatchObject({ status: 400 });
  }
});

test('the log marks what breaks the contract, and keeps no secrets', async () => {
  // `phoneNumber` is the key that breaks the contract. The password is there to check that the log
  // leaves it out even for a refused request.
  const user = { email: 'eva@mail.com', name: 'Eva', password: 'Secreta1!', phoneNumber: '1' };
  await call('POST', '/users/sign_up', { user });
  const { body } = await control('GET', '/requests?path=/users/sign_up');
  expect(body).toMatchObject([
    { status: 400, marks: [expect.stringContaining('user.phoneNumber: unknown key')] },
  ]);
  expect(JSON.stringify(body)).not.toContain('Secreta1!');
});

test('a push message waits for its device, and no other device receives it', async () => {
  const headers = await signIn('ana@mail.com');
  const device = { device_type: 'android', device_token: 'T1' };
  await call('PUT', '/users/add_device_token', device, { headers });
  const message = { type: 'marketing', message: 'Hoy 2x1', data: {} };
  await control('POST', '/push', { email: 'ana@mail.com', message });

  // Opens the push stream of one device and returns the first message, or an empty text after 50
  // ms of silence.
  const listen = async (token: string) => {
    const gone = new AbortController();
    const { body } = await app.request(`/control/push?device_token=${token}`, { signal: gone.signal });
    const reader = body?.getReader();
    // The first read takes the `: listening` line that the stream sends on opening; without it,
    // that line would pass for a message.
    await reader?.read();
    const next = reader?.read().then(({ value }) => new TextDecoder().decode(value));
    const silence = new Promise(resolve => setTimeout(resolve, 50, ''));
    const text = await Promise.race([next, silence]);
    // Ends the request, so that the backend stops listening for this token.
    gone.abort();
    await reader?.cancel();
    return text;
  };
  // The wrong device listens first. If it could take the message, or if the message were lost
  // while nobody listened, the second check would fail.
  expect(await listen('T2')).toBe('');
  expect(await listen('T1')).toContain('Hoy 2x1');
});
