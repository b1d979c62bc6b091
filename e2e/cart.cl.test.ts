import { expect, test } from './app';
import { button, NOON, openMenu } from './shopper';

test.beforeEach(({ backend }) => backend.setClock(NOON));

test('a cart follows its visitor into their account, and leads back to the menu once it is empty', async ({
  page,
  backend,
}) => {
  await openMenu(page);
  await page.getByRole('tab', { name: 'Bebidas' }).click();
  await button(page, /500 cc por/i).click();
  await expect(button(page, /Revisar el pedido/)).toContainText('1.290');

  await page.getByRole('tab', { name: 'Ingresar' }).click();
  await page.getByPlaceholder('Email').fill('ana@mail.com');
  await page.getByPlaceholder('Contraseña').fill('Clave123!');
  await backend.fail({ method: 'POST', path: '/shopping_carts/prices', answer: { status: 500 } });
  await button(page, /^Ingresar/i).click();
  await expect(page.getByRole('tab', { name: 'Perfil' })).toBeVisible();
  await button(page, /Revisar el pedido/).click();
  await button(page, /Continuar al pago/).click();
  await button(page, 'No, gracias').click();
  await expect(page.getByText('Se ha producido un error en el servidor')).toBeVisible();
  await button(page, 'Volver').last().click();
  await backend.repair();
  await button(page, 'Intentar nuevamente').click();
  await expect(button(page, /Confirmar pedido/i)).toContainText('1.290');
  await button(page, 'No, gracias').click();

  await button(page, /^Tus productos/).click();
  await button(page, 'Eliminar todo').click();
  await expect(page.getByRole('tab', { name: 'Perfil' })).toBeVisible();
});

test('a row that is dragged aside uncovers the button that takes its product out of the cart', async ({
  page,
}) => {
  await openMenu(page);
  await page.getByRole('tab', { name: 'Bebidas' }).click();
  await button(page, /500 cc por/i).click();
  await button(page, /Revisar el pedido/).click();
  // Until the sheet stands still.
  await button(page, /Continuar al pago/).click({ trial: true });
  const remove = button(page, /^Eliminar /);
  const place = await remove.boundingBox();
  if (!place) throw new Error('The cart shows no product');
  await page.mouse.move(place.x, place.y + 10);
  await page.mouse.down();
  await page.mouse.move(place.x - 150, place.y + 10, { steps: 10 });
  await page.mouse.up();
  await remove.click();
  await expect(button(page, /Revisar el pedido/)).toHaveCount(0);
});

test('who enlarges an open page to double its size can still choose a pizza’s halves', async ({ page }) => {
  await openMenu(page);
  await page.getByRole('tab', { name: 'Pizzas' }).click();
  await button(page, /mitad/i).first().click();
  await expect(page.getByRole('radio', { name: /^Personal/ })).toBeVisible();
  await page.setViewportSize({ width: 195, height: 422 });
  await page.getByRole('radio', { name: /^Personal/ }).click();
  await expect(page.getByRole('radio', { name: /^Personal/ })).toBeChecked();
});
