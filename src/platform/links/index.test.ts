import { links } from '.';

test.each([
  ['tel:+56225550100', []],
  ['mailto:?subject=Pizza', []],
  ['https://crustova.example', ['https://crustova.example']],
])('%s opens the windows %j', async (url, opened) => {
  const open = jest.fn(() => ({ opener: window }));
  const page = { location: { href: 'https://app.test/' }, open };
  jest.replaceProperty(globalThis, 'window', page as never);
  await links.open(url);
  expect(open.mock.calls.map(([address]: unknown[]) => address)).toEqual(opened);
  expect(page.location.href).toBe(opened.length > 0 ? 'https://app.test/' : url);
});
