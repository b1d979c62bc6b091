import { expect, test } from './app';
import { button, leave, NOON, openMenu, takePizza } from './shopper';

test.use({ contextOptions: { reducedMotion: 'no-preference' } });

test('quick presses on a sheet that rises or falls reach nothing else', async ({ page, backend }) => {
  await backend.setClock(NOON);
  await openMenu(page);
  await page.getByRole('tab', { name: 'Pizzas' }).click();
  const pizza = button(page, /^Infierno/);
  const size = page.getByRole('radio', { name: /^Mediana/ });
  await pizza.dblclick();
  await expect(size).toBeInViewport();
  // Screen readers continue at the element with the focus.
  await expect(page.getByRole('heading', { name: 'Infierno' })).toBeFocused();

  // A trial press waits until the button has stopped moving.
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

test('a quick second press on a button that opens a window presses nothing in the window', async ({
  page,
  backend,
}) => {
  await backend.setClock(NOON);
  await openMenu(page);
  await takePizza(page);
  await button(page, /Revisar el pedido/).click();
  await button(page, /Continuar al pago/).click();
  await button(page, 'Agregar Cola').dblclick();
  // The window offers two sizes.
  await expect(button(page, /\$/)).toHaveCount(2);
  await button(page, /\$/).last().click();
  await expect(button(page, 'Agregar Cola')).toBeDisabled();
});

test('screen readers continue at what a press has opened', async ({ page, backend }) => {
  await backend.setClock(NOON);
  const heading = (name: string) => page.getByRole('heading', { name, exact: true });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Ingresar' }).press('Enter');
  await page.getByPlaceholder('Email').fill('beto@mail.com');
  await page.getByPlaceholder('Contraseña').fill('Clave123!');
  await button(page, 'Ingresar').press('Enter');
  await expect(heading('Promociones')).toBeFocused();

  await page.getByRole('tab', { name: 'Postres' }).press('Enter');
  await expect(heading('Postres')).toBeFocused();

  await page.getByRole('tab', { name: 'Perfil' }).press('Enter');
  await button(page, 'Contacto').press('Enter');
  await expect(heading('Contacto')).toBeFocused();
  await leave(page, heading('Contacto'));
  await expect(page.getByRole('button', { name: 'Contacto', exact: true })).toBeFocused();
});

test('the next step of a combo is read once the sheet before it has closed', async ({ page, backend }) => {
  await backend.setClock(NOON);
  await openMenu(page);
  await button(page, /^Combo Familiar, /).press('Enter');
  await page.getByRole('radio', { name: /^Del Mar/ }).press('Enter');
  await button(page, /^Siguiente/).click();
  await expect(page.getByRole('heading', { name: 'Elige tu bebida' })).toBeFocused();
});
