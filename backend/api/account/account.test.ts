/*
 * Checks the account endpoints from the outside, by sending requests to a started backend and
 * comparing the answers. Tests identify themselves either as a guest, with the token from the
 * x-guest-token header, or as a customer, with the headers that signIn returns. Within a test the
 * requests build on each other, so their order matters, and the backend is reset after each test.
 * Only the first test also reaches into the backend's state, to prepare an order and follow its
 * owner.
 */
import { startBackend } from '../../test/client';

const { backend, call, directory, signIn } = startBackend();

afterEach(() => backend.reset());

/**
 * A valid sign-up that the tests vary one field at a time. The birthdate is sent as DD/MM/YYYY,
 * but comes back as 1990-05-15.
 */
const eva = {
  email: 'eva@mail.com',
  name: 'Eva Soto',
  password: 'Secreta1!',
  phone: '+56955556666',
  birthdate: '15/05/1990',
};

/**
 * Has the e-mail address of eva but another phone number, so that the address is what links the
 * guest to the later sign-up.
 */
const guest = { name: 'Eva', email: 'eva@mail.com', phone: '+56911112222' };

describe('signing up', () => {
  test('creates a customer who keeps the records of guests with the same e-mail address', async () => {
    const visit = await call('POST', '/users', { user: guest, address: {} });
    // This request carries no guest token, so it creates a second guest with the same e-mail
    // address.
    const later = await call('POST', '/users', { user: guest, address: {} });
    const { list } = backend.scene('cl').world.orders;
    const [order] = list;
    // Gives an existing order to the second guest. After the sign-up it must belong to the first
    // guest's id, which shows that the records of several guests end up with one customer.
    if (order) order.user_id = Object(later.body).id;
    const guestHeaders = { authorization: `Bearer ${visit.headers.get('x-guest-token')}` };
    const before = await call('GET', '/users/me', undefined, { headers: guestHeaders });
    expect(before.body).toMatchObject({ guest: true, external_id: expect.stringContaining('guest') });

    expect(await call('POST', '/users/sign_up', { user: eva })).toMatchObject({ status: 200 });
    await directory('ConfirmSignUp', { Username: eva.email, ConfirmationCode: '123456' });
    const headers = await signIn(eva.email, { password: eva.password });
    const after = await call('GET', '/users/me', undefined, { headers });
    expect(after.body).toMatchObject({
      id: Object(before.body).id,
      guest: false,
      phone: eva.phone,
      birthdate: '1990-05-15',
      external_id: expect.not.stringContaining('guest'),
    });
    // The order object was taken from the backend's state before the sign-up, so a changed owner
    // is visible here without another request.
    expect(order?.user_id).toBe(Object(before.body).id);
    // The customer keeps the guest's id, but the guest's token must stop working once the account
    // is confirmed.
    expect(await call('GET', '/users/me', undefined, { headers: guestHeaders })).toMatchObject({
      status: 401,
    });
  });

  // Each row replaces one field of a valid sign-up, so the expected code can only come from that
  // field. The last two dates have the right form but don't exist: there is no day 45 or month 19,
  // and 1990 wasn't a leap year.
  test.each([
    [{ email: 'ana@mail.com' }, { code: 1028, description: 'COGNITO_EMAIL_EXISTS' }],
    [{ phone: '+56912345678' }, { code: 1037, message: 'PHONE_TAKEN' }],
    [{ name: 'Error' }, { code: 1096 }],
    [{ birthdate: '1990-05-15' }, { code: 1001, message: 'user.birthdate: expected DD/MM/YYYY' }],
    [{ birthdate: '45/19/1990' }, { code: 1001 }],
    [{ birthdate: '29/02/1990' }, { code: 1001 }],
  ])('is refused with %o', async (change, record) => {
    const answer = await call('POST', '/users/sign_up', { user: { ...eva, ...change } });
    expect(answer.body).toMatchObject(record);
  });

  test('takes a phone number only with a confirmed e-mail, so that a mistyped one can be corrected', async () => {
    // Every call uses the same phone number. The first address stays unconfirmed and so doesn't
    // block the second, but after the second is confirmed, the third attempt gets code 1037.
    const signUp = (email: string) => call('POST', '/users/sign_up', { user: { ...eva, email } });
    await signUp('eba@mail.com');
    expect(await signUp(eva.email)).toMatchObject({ status: 200 });
    await directory('ConfirmSignUp', { Username: eva.email, ConfirmationCode: '123456' });
    expect((await signUp('iris@mail.com')).body).toMatchObject({ code: 1037 });
  });
});

test('a guest with a customer’s e-mail learns nothing about that customer', async () => {
  // The capital letter shows that addresses are compared without regard to case. The status is the
  // same as for a new guest, and the missing token is what tells the two apart.
  const answer = await call('POST', '/users', { user: { ...guest, email: 'Ana@mail.com' }, address: {} });
  expect(answer).toMatchObject({ status: 200, body: {} });
  expect(answer.headers.has('x-guest-token')).toBe(false);
});

test('a guest’s e-mail address without the token creates a new guest', async () => {
  const visit = await call('POST', '/users', { user: guest });
  const headers = { authorization: `Bearer ${visit.headers.get('x-guest-token')}` };
  // Sends the same guest data each time, so that only the headers can decide whether the known
  // guest is continued or a new one is created.
  const idAfter = async (options = {}) =>
    Object((await call('POST', '/users', { user: guest }, options)).body).id;
  const { id } = Object(visit.body);
  expect(await idAfter()).not.toBe(id);
  expect(await idAfter({ headers })).toBe(id);
});

test('only linked and unknown e-mails may sign in at once', async () => {
  const lookUp = (email: string) =>
    call('GET', `/legacy_users/retrieve_data?email=${encodeURIComponent(email)}`);
  expect(await lookUp('ana+1@mail.com')).toMatchObject({ status: 204 });
  expect((await lookUp('nuevo@mail.com')).body).toMatchObject({ cognito_status: 'UNCONFIRMED' });
  expect((await lookUp('antiguo@mail.com')).body).toMatchObject({ cognito_status: 'LEGACY' });
});

describe('access', () => {
  // The first value of a row only completes the test's title. The last row has no token either,
  // yet expects 400 instead of 401, so the platform has to be checked before the sign-in.
  test.each([
    ['nobody', '/addresses', {}, 401, 1021],
    ['a made-up token', '/addresses', { authorization: 'Bearer a.b.c' }, 401, 1021],
    ['a wrong platform', '/addresses', { 'app-os': 'windows' }, 400, 1003],
  ])('%s is refused', async (_, path, headers, status, code) => {
    expect(await call('GET', path, undefined, { headers })).toMatchObject({ status, body: { code } });
  });

  test('guests are refused where a registered customer is needed', async () => {
    const visit = await call('POST', '/users', { user: guest });
    const headers = { authorization: `Bearer ${visit.headers.get('x-guest-token')}` };
    expect(await call('GET', '/users/used_coupons?page=1', undefined, { headers })).toMatchObject({
      status: 403,
    });
    // The list of cards is open to guests too, and is empty for them instead of being refused.
    expect(await call('GET', '/users/cards', undefined, { headers })).toMatchObject({ body: [] });
  });

  test('a request in another customer’s name is refused', async () => {
    // The token belongs to one customer and x-userid names another. The contradiction must lead to
    // a refusal, not to either customer's data.
    const headers = { ...(await signIn('beto@mail.com')), 'x-userid': 'u-501' };
    expect(await call('GET', '/users/me', undefined, { headers })).toMatchObject({ status: 403 });
  });

  test('another customer’s records aren’t found', async () => {
    const headers = await signIn('beto@mail.com');
    // The expected status is 404 rather than 403, so the answer doesn't reveal that a record with
    // this id exists.
    expect(await call('DELETE', '/addresses/4', undefined, { headers })).toMatchObject({ status: 404 });
    expect(await call('DELETE', '/users/cards/oneclick/12', undefined, { headers })).toMatchObject({
      status: 404,
    });
    const quickOrder = { user: { quick_order_id: 8990, subscription_attributes: {} } };
    expect(await call('PATCH', '/users/update_me', quickOrder, { headers })).toMatchObject({ status: 404 });
  });
});

test('an address has to be on the map', async () => {
  const headers = await signIn('beto@mail.com');
  const address = {
    kind: 'home',
    text_address: 'Av. Principal 100',
    latitude: '-33.4372',
    longitude: -70.65,
  };
  // Coordinates may be numbers or strings, and the range applies to both forms: 9999 is far
  // outside, while '-180.5' is just half a degree past the limit.
  for (const wrong of [{ latitude: 9999 }, { longitude: '-180.5' }]) {
    const answer = await call('POST', '/addresses', { ...address, ...wrong }, { headers });
    expect(answer).toMatchObject({ status: 400, body: { code: 1001 } });
  }
});

test('the address that was saved last is the current one until it is deleted', async () => {
  const headers = await signIn('beto@mail.com');
  // One coordinate is a number and the other a string, and both must come back in the form in
  // which they were sent.
  const home = { kind: 'home', text_address: 'Av. Principal 100', latitude: -33.4372, longitude: '-70.6506' };
  const { body: saved } = await call('POST', '/addresses', home, { headers });
  expect((await call('GET', '/users/me', undefined, { headers })).body).toMatchObject({ address: home });

  await call('DELETE', `/addresses/${Object(saved).id}`, undefined, { headers });
  expect((await call('GET', '/users/me', undefined, { headers })).body).toMatchObject({ address: null });
});

// The two refused changes come first, and the successful one last. A taken number is tried with
// the right password, so that code 1037 can't be confused with the 1006 of a wrong one.
test('a phone changes only with the password, and never to somebody else’s', async () => {
  const headers = await signIn('ana@mail.com');
  const change = (phone: string, password: string) =>
    call('PATCH', '/users/update_me', { user: { phone, password, email: 'ana@mail.com' } }, { headers });
  expect(await change('+56900000001', 'falsa')).toMatchObject({ status: 422, body: { code: 1006 } });
  expect(await change('+56923456789', 'Clave123!')).toMatchObject({ status: 422, body: { code: 1037 } });
  expect(await change('+56900000001', 'Clave123!')).toMatchObject({ body: { phone: '+56900000001' } });
});

test('exactly one company is the main one', async () => {
  const headers = await signIn('carla@mail.com', { country: 'gt' });
  const sender = { country: 'gt', headers } as const;
  const company = {
    name: 'Nueva SA',
    identification_type: 'NIT',
    identification_number: '7654321-0',
    phone: '+50255550000',
    email: 'nueva@firma.example',
    active: true,
  };
  expect(await call('POST', '/users/companies', { company }, sender)).toMatchObject({ status: 200 });
  expect((await call('GET', '/users/me', undefined, sender)).body).toMatchObject({
    company: { name: 'Nueva SA' },
  });
  const { body } = await call('GET', '/users/companies', undefined, sender);
  // The older company stays in its place in the list and loses its active mark, because the new
  // one was sent as active.
  expect(body).toMatchObject([{ id: 9, active: false }, { active: true }]);

  const wrong = { company: { ...company, identification_type: 'NIF' } };
  expect(await call('POST', '/users/companies', wrong, sender)).toMatchObject({ status: 400 });
});

describe('a new card', () => {
  // Adding a card takes two steps: the first answer contains only a job's token, and the outcome,
  // whether a card or a refusal, is fetched with that token. The list is read last, when the job's
  // effect is visible.
  const add = async (card_number: string) => {
    const sender = { country: 'pa', headers: await signIn('ana@mail.com', { country: 'pa' }) } as const;
    const body = { card: { card_number, expiry_date: '9912' } };
    const { body: job } = await call('POST', '/users/cards/powertranz', body, sender);
    const result = await call('GET', '/users_job', undefined, {
      country: 'pa',
      headers: { 'x-job-authorization': Object(job).token },
    });
    return { result, cards: await call('GET', '/users/cards', undefined, sender) };
  };

  test('is the last of the list', async () => {
    const { result, cards } = await add('5555555555554444');
    expect(result.body).toMatchObject({ kind: 'MasterCard', last_digits: '4444' });
    // With toEqual, an extra field would fail the test, so the list mustn't show the owner that is
    // stored with each card.
    expect(Object(cards.body).at(-1)).toEqual(result.body);
  });

  test('isn’t saved if it is refused', async () => {
    const { result, cards } = await add('4000000000000002');
    expect(result).toMatchObject({ status: 422, body: { code: 1060 } });
    // Two is the number of cards that this customer has in this country at the start.
    expect(cards.body).toHaveLength(2);
  });
});
