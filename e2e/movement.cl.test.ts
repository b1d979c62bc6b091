import { expect, test } from './app';
import { button, NOON, openMenu } from './shopper';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('quick presses on a sheet that rises or falls reach nothing else', async ({ page, backend }) => {
  await backend.setClock(NOON);
  await openMenu(page);
  await page.getByRole('tab', { name: 'Pizzas' }).click();
  const pizza = button(page, /^Infierno/);
  const size = page.getByRole('radio', { name: /^Mediana/ });
  await pizza.dblclick();
  await expect(size).toBeInViewport();

  const close = await button(page, 'Cerrar').last().boundingBox();
  if (!close) throw new Error('No way out of the sheet');
  await page.waitForTimeout(1000);
  await page.mouse.dblclick(close.x + close.width / 2, close.y + close.height / 2);
  await expect(size).toHaveCount(0);

  await pizza.click();
  await expect(size).toBeInViewport();
});
