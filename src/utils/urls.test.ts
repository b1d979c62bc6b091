import { getBaseUrl, getLastSlugUrl, getLastWordUrl, getQueryParams, getUrlPath } from './urls';

test.each([
  ['https://app.example/menu', {}],
  ['https://app.example/menu?storeId=7&promoId=', { storeId: '7', promoId: '' }],
  ['https://app.example/?name=Mar%C3%ADa+Jos%C3%A9&open', { name: 'María José', open: '' }],
  ['https://app.example/?a=1=2&b=50%', { a: '1=2', b: '50%' }],
  ['https://app.example/?a=1?b=2', { a: '1' }],
  ['https://app.example/?a=1#top', { a: '1' }],
  ['https://app.example/?a=1&a=2&a=3', { a: ['1', '2', '3'] }],
  ['https://app.example/?a[b]=1&a[c]=2&d[]=3', { a: { b: '1', c: '2' }, d: ['3'] }],
])('the query of %s is read', (address, query) => {
  expect(getQueryParams(address)).toEqual(query);
});

test('a link can’t reach what all objects share', () => {
  const query = getQueryParams(
    'https://app.example/?__proto__[admin]=1&constructor[prototype][admin]=1&__proto__=x',
  );
  expect('admin' in {}).toBe(false);
  expect({ ...query }).not.toHaveProperty('admin');
  expect(() => getQueryParams(`https://app.example/?a${'[b]'.repeat(100_000)}=1`)).not.toThrow();
});

test.each([
  ['https://app.example/a/b?c=d/e', 'app.example'],
  ['https://app.example', 'app.example'],
  ['https://app.example/a/', 'app.example'],
  ['https://app.example?a=1', 'app.example?a=1'],
])('%s has a host', (address, host) => {
  expect(getBaseUrl(address)).toBe(host);
});

test.each([
  ['https://app.example/accept/12?next=/menu', ['accept', '12']],
  ['https://app.example#accept', []],
])('%s has a path', (address, path) => {
  expect(getUrlPath(address)).toEqual(path);
});

test('a link ends in a slug, and a slug in a word', () => {
  expect(getLastSlugUrl('https://app.example/promo/combo-familiar-25')).toBe('combo-familiar-25');
  expect(getLastWordUrl('combo-familiar-25')).toBe('25');
  expect([getLastSlugUrl('menu'), getLastWordUrl('menu')]).toEqual(['menu', 'menu']);
});
