import { pictures } from '../data/pictures';
import { picturesOf } from '../rules/pictures';
import { startBackend } from '../test/client';

const { app } = startBackend();

test('every picture’s address answers with a drawing', async () => {
  for (const key of pictures.keys())
    for (const { url, thumbnails } of picturesOf(key))
      for (const address of [url, ...Object.values(thumbnails)]) {
        const answer = await app.request(address);
        expect([address, answer.status, answer.headers.get('content-type')]).toEqual([
          address,
          200,
          'image/svg+xml',
        ]);
        expect(await answer.text()).not.toMatch(/undefined|NaN/);
      }
});

test.each([
  ['photo', 'medium', 'width="800" height="300"'],
  ['photo', 'large', 'width="300" height="300"'],
  ['pizza_edit', 'medium', 'width="420" height="300"'],
  ['pizza_edit', 'large', 'width="375" height="300"'],
])('%s %s has the proportions of its place in the app', async (category, size, expected) => {
  const answer = await app.request(`/pictures/pepperoni/${category}.svg?size=${size}`);
  expect(await answer.text()).toContain(expected);
});

test.each([
  '/pictures/primavera/photo.svg',
  '/pictures/pepperoni/poster.svg',
  '/pictures/pepperoni/photo.png',
])('%s is missing', async address => {
  expect((await app.request(address)).status).toBe(404);
});

test('a banner’s text is in the language of its country', async () => {
  const [chilean, portuguese] = await Promise.all(
    ['cl', 'pt'].map(async country =>
      (await app.request(`/pictures/banner-two-pizzas/photo.svg?country=${country}`)).text(),
    ),
  );
  expect(portuguese).not.toEqual(chilean);
});
