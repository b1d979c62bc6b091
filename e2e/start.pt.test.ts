import { expect, test } from './app';

test('a Portuguese build speaks Portuguese', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Entrar' })).toBeVisible();
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await expect(page.getByRole('heading', { name: 'Meus Pedidos' })).toBeVisible();
});

test('`npm start` brings a backend for the app', async ({ request, backend }) => {
  // This request isn't the browser's, so it doesn't reach the journey's own backend.
  await expect(await request.get(`${backend.address}/control`)).toBeOK();
});
