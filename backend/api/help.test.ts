/*
 * Drives the help centre, the picture upload and the contact form of a started backend through
 * their HTTP paths. Reads go through `read`, and `search` builds on it. Pictures go through
 * `upload`, which skips `call` in order to send raw bytes, and help requests go through `send`
 * with a body made by `request`. An upload and a help request are linked by the token that the
 * upload returns.
 */
import type { HelpArticle, HelpCategory, HelpSearchResult, HelpSection } from '../../wire/help';
import { type Country, countries } from '../../wire/sets';
import { countryFacts } from '../data/countries';
import { startBackend } from '../test/client';

const { app, call } = startBackend();

/**
 * The status is checked here, so a refusal fails at once instead of surfacing later as a missing
 * list. The type `T` is only claimed by the caller; nothing compares the body with it.
 */
async function read<T>(path: string, country: Country = 'cl') {
  const { status, body } = await call('GET', `//${country}/help/help_center/${path}`);
  expect(status).toBe(200);
  return body as T;
}

/**
 * Without the encoding, a query such as "cupón & gift" would end at the ampersand, and the rest
 * would become a parameter of its own.
 */
const search = async (query: string, country?: Country) =>
  (
    await read<{ results: HelpSearchResult[] }>(
      `articles/search.json?query=${encodeURIComponent(query)}`,
      country,
    )
  ).results;

/** Returns an article's text as the app shows it. */
const plain = ({ body }: HelpArticle) => body.replace(/<[^>]*>/g, '').trim();

// For each country this means 5 categories with 2 sections and 3 articles each, so 15 articles are
// read and checked.
test.each(countries)('%s has a whole help centre', async country => {
  const { categories } = await read<{ categories: HelpCategory[] }>('es/categories.json', country);
  const { sections } = await read<{ sections: HelpSection[] }>('es/sections.json', country);
  expect(categories).toHaveLength(5);
  for (const { id } of categories) {
    expect(sections.filter(({ category_id }) => category_id === id)).toHaveLength(2);
    const { articles } = await read<{ articles: HelpArticle[] }>(
      `es/categories/${id}/articles.json`,
      country,
    );
    expect(articles).toHaveLength(3);
    for (const article of articles) {
      // Once the tags are gone, these characters can only come from broken markup, unresolved
      // entities or unfilled placeholders. The two words appear when a missing value or a failed
      // calculation is written into a text.
      expect(plain(article)).not.toMatch(/[*{}<>&#]|undefined|NaN/);
      expect(plain(article)).not.toBe('');
    }
  }
  const results = await search('pedido', country);
  expect(results.length).toBeGreaterThanOrEqual(7);
  const known = sections.map(({ id }) => id);
  // `every` is also true for an empty list, so this check has substance only because of the
  // minimum of seven above.
  expect(results.every(({ section_id }) => known.includes(section_id))).toBe(true);
});

test.each(countries)('in %s, whoever waits for an order in vain finds whom to ask', async country => {
  const titles = (await search(country === 'pt' ? 'não chegou' : 'no llegó', country)).map(
    ({ title }) => title,
  );
  // The article may stand anywhere among the results. Its rank is not tested here.
  expect(titles).toContainEqual(expect.stringMatching(/^(¿Dónde está mi|Onde está o meu) pedido\?$/));
});

test('articles contain the current prices, and their lines remain separate without tags', async () => {
  const { articles } = await read<{ articles: HelpArticle[] }>('es/categories/12/articles.json', 'es');
  const [first] = articles.map(plain);
  // The space before the euro sign is a non-breaking one. An ordinary space in the article would
  // fail this check.
  expect(first).toContain(`El envío cuesta ${countryFacts.es.delivery}\u00a0€`);
  // This looks at the raw body, because `plain` would remove the tags in question. The line break
  // between two items is what keeps them apart afterwards: without it, the items "a" and "b" would
  // become "ab".
  expect(articles[1]?.body).toMatch(/<ul><li>.*<\/li>\n<li>/);
});

// The rows cover missing accents, a plural for a singular and a query with an ampersand.
// `undefined` stands for an empty list, which still has to arrive with status 200, even for a
// query of blanks.
test.each([
  ['¿Dónde está mi pedido?', '¿Dónde está mi pedido?'],
  ['contrasena', 'No puedo entrar a mi cuenta'],
  ['celiacos', '¿Tienen pizzas vegetarianas, veganas o sin gluten?'],
  ['pagos', '¿Cómo pago?'],
  ['cupón & gift', 'Mi cupón no funciona'],
  ['xyz', undefined],
  ['  ', undefined],
])('a search for "%s" finds "%s" first', async (query, title) => {
  expect((await search(query))[0]?.title).toBe(title);
});

/**
 * The first three bytes are enough for the backend to accept the array as a picture; the others
 * stay zero. The size must be at least 3, or `set` throws.
 */
const photo = (size: number) => {
  const bytes = new Uint8Array(size);
  bytes.set([0xff, 0xd8, 0xff]);
  return bytes;
};

/**
 * The file name travels in the query and is decoded there, so "foto%201.png" comes back as "foto
 * 1.png". Its ending plays no part in the check for a picture, which is given the bytes alone.
 */
const upload = async (body: Uint8Array | string, country = 'cl') => {
  const answer = await app.request(`/${country}/help/uploads.json?filename=foto%201.png`, {
    method: 'POST',
    headers: { 'content-type': 'application/octet' },
    body,
  });
  return { status: answer.status, body: (await answer.json()) as unknown };
};

test('pictures are taken up to five megabytes, and only as raw bytes', async () => {
  expect(await upload(photo(5 * 1024 * 1024))).toEqual({
    status: 201,
    body: { upload: { token: expect.any(String), attachment: { file_name: 'foto 1.png' } } },
  });
  // The limit itself is still allowed: 5,242,880 bytes pass above, and a single byte more is
  // refused here.
  const tooLarge = photo(5 * 1024 * 1024 + 1);
  expect(await upload(tooLarge)).toEqual({ status: 422, body: { description: 'El archivo es muy grande' } });
  expect(await upload(tooLarge, 'pt')).toMatchObject({
    body: { description: 'O ficheiro é demasiado grande' },
  });
  // The text stands for an acceptable picture, but its own first bytes are letters and signs, so
  // it is refused unless somebody decodes it first.
  const asText = Buffer.from(photo(20)).toString('base64');
  expect(await upload(asText)).toMatchObject({ status: 422 });
});

/**
 * `changes` is spread last and replaces whole fields. A changed `comment` must therefore bring its
 * own `uploads`, because the tokens from the second parameter are lost with the old one.
 */
const request = (changes: object = {}, uploads: string[] = []) => ({
  request: {
    requester: { name: 'Ana Rojas', email: 'ana@mail.com' },
    custom_fields: [
      { id: 114098725674, value: '+56912345678' },
      { id: 360007435214, value: 'centro' },
      { id: 114098697193 },
      { id: 114096562673, value: 'Mi pizza llegó fría' },
      { id: 360001637513, value: 'ana@mail.com' },
      { id: 114098725514, value: 'Ana Rojas' },
      { id: 360006507473, value: null },
    ],
    subject: 'Mi pizza llegó fría',
    comment: { type: 'Comment', body: 'Mi pizza llegó fría', uploads },
    email_ccs: [{ user_name: 'Ana Rojas', user_email: 'ana@mail.com', action: 'put' }],
    ...changes,
  },
});

const send = (body: object) => call('POST', '//cl/contact/requests.json', body);

test('a help request contains its pictures, and each picture is used once', async () => {
  const { body } = await upload(photo(20));
  const { token } = (body as { upload: { token: string } }).upload;
  // Both requests are identical, so the second can only fail because the first has used up the
  // token.
  expect(await send(request({}, [token]))).toMatchObject({ status: 201 });
  expect(await send(request({}, [token]))).toMatchObject({ status: 422 });
});

// The first two rows have the right shape but unacceptable content, which gives 422. The last two
// break the shape itself, which gives 400: one sends six of the seven custom fields, the other
// adds a key.
test.each([
  ['an address that is none', { requester: { name: 'Ana', email: 'ana@' } }, 422, /El email no es válido/],
  [
    'a description that asks for it',
    { comment: { type: 'Comment', body: 'Error de prueba 422', uploads: [] } },
    422,
    /No pudimos enviar/,
  ],
  ['a missing field', { custom_fields: request().request.custom_fields.slice(1) }, 400, /custom_fields/],
  ['an unknown key', { emailCcs: [] }, 400, /emailCcs: unknown key/],
])('the help desk refuses %s', async (_, changes, status, message) => {
  const answer = await send(request(changes));
  expect(answer).toMatchObject({ status, body: { error: { message: expect.stringMatching(message) } } });
});
