import { expect, test } from './app';
import { button, NOON, openMenu, takePizza } from './shopper';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('quick presses on a sheet that rises or falls reach nothing else', async ({ page, backend }) => {
  await backend.setClock(NOON);
  await openMenu(page);
  await page.getByRole('tab', { name: 'Pizzas' }).click();
  const pizza = button(page, /^Infierno/);
  const size = page.getByRole('radio', { name: /^Mediana/ });
  await pizza.dblclick();
  await expect(size).toBeInViewport();
  // Screen readers go on from where the focus is.
  await expect(page.getByRole('heading', { name: 'Infierno' })).toBeFocused();

  // A press waits until what it hits stands still.
  const close = button(page, 'Cerrar').last();
  await close.click({ trial: true });
  const place = await close.boundingBox();
  if (!place) throw new Error('No way out of the sheet');
  await page.mouse.dblclick(place.x + place.width / 2, place.y + place.height / 2);
  await expect(size).toHaveCount(0);
  await expect(pizza).toBeFocused();

  await pizza.click();
  await expect(size).toBeInViewport();
});

test('a quick second press on what opens a window reaches nothing in it', async ({ page, backend }) => {
  await backend.setClock(NOON);
  await openMenu(page);
  await takePizza(page);
  await button(page, /Revisar el pedido/).click();
  await button(page, /Continuar al pago/).click();
  await button(page, 'Agregar Cola').dblclick();
  // Two sizes.
  await expect(button(page, /\$/)).toHaveCount(2);
  await button(page, /\$/).last().click();
  await expect(button(page, 'Agregar Cola')).toBeDisabled();
});
