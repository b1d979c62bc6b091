import { expect, test } from './app';

test('a Portuguese build speaks Portuguese', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('tab', { name: 'Entrar' })).toBeVisible();
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await expect(page.getByRole('heading', { name: 'Meus Pedidos' })).toBeVisible();
});
