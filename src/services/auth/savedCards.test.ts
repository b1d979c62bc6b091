import { inCountry } from '../../../test/country';

const load = () => require('./savedCards') as typeof import('./savedCards');

/**
 * Returns the requests that the app sends in a country, with a backend that starts a job and then gives these answers.
 */
const answered = (...answers: [number, string?][]) => {
  const fetch = jest.spyOn(globalThis, 'fetch').mockReset();
  for (const [status, body] of answers) fetch.mockResolvedValueOnce(new Response(body, { status }));
  return () =>
    fetch.mock.calls.map(([url, init]) =>
      [init?.method, String(url).split('/v1')[1], init?.body].filter(Boolean).join(' '),
    );
};

const job = '{"token":"job-1"}';

beforeEach(() => jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => jest.useRealTimers());

test('a new card goes to the bank’s page in Chile, to the backend in Panama', async () => {
  let sent = answered([202, job], [200, '{"url_webpay":"https://bank","token":"t"}']);
  expect(await inCountry('cl', load).savedCards.createCardInscription()).toMatchObject({
    ok: true,
    data: { url_webpay: 'https://bank' },
  });
  expect(sent()).toEqual(['POST /users/cards/oneclick/init_inscription {}', 'GET /users_job']);

  sent = answered([202, job], [200, '{"id":1}']);
  const card = { cardNumber: '4111111111111111', expiryDate: '2712' };
  await inCountry('pa', load).savedCards.createCardInscription(card);
  expect(sent()[0]).toBe(
    'POST /users/cards/powertranz {"card":{"card_number":"4111111111111111","expiry_date":"2712"}}',
  );
});

test('a deletion only counts once its job has ended', async () => {
  const { deleteCard } = inCountry('cl', load).savedCards;
  answered([202, job], [200]);
  expect(await deleteCard(12)).toMatchObject({ ok: true });

  answered([202, job]);
  jest.mocked(fetch).mockImplementation(async () => new Response(null, { status: 204 }));
  const unfinished = deleteCard(12);
  await jest.advanceTimersByTimeAsync(25_000);
  expect(await unfinished).toMatchObject({ ok: false });

  const sent = answered([204]);
  expect(await inCountry('es', load).savedCards.deleteCard(12)).toMatchObject({ ok: true });
  expect(sent()).toEqual(['DELETE /users/cards/ingenico/12']);
});
