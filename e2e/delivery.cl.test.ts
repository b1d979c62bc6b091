import { expect, test } from './app';
import { button, NOON, openMenu } from './shopper';

test.beforeEach(({ backend }) => backend.setClock(NOON));

test('an order moves to another store only once the customer knows what is lost', async ({
  page,
  backend,
}) => {
  await openMenu(page);
  await page.getByRole('tab', { name: 'Pizzas' }).click();
  await button(page, /^Del Mar/).click();
  await button(page, /^Agregar \$/)
    .last()
    .click();

  await page.getByText('Av. Principal 100').filter({ visible: true }).click();
  await page.getByText('Retiro en local').click();
  await page.getByText('Bellavista').click();
  await backend.fail({ method: 'GET', path: '/prices', answer: { status: 500 } });
  await button(page, 'Confirmar').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Volver' }).click();

  await backend.repair();
  await button(page, 'Confirmar').click();
  await expect(page.getByText('Ningún producto se encuentra en el nuevo menú')).toBeVisible();
  await button(page, 'Cancelar').click();
  await button(page, 'Cerrar').click();
  await expect(page.getByText('Av. Principal 100').filter({ visible: true })).toBeVisible();
  await expect(button(page, /Revisar el pedido/)).toContainText('15.990');

  await page.getByText('Av. Principal 100').filter({ visible: true }).click();
  await page.getByText('Retiro en local').click();
  await page.getByText('Bellavista').click();
  await button(page, 'Confirmar').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Confirmar' }).click();
  await expect(page.getByText('Bellavista').filter({ visible: true })).toBeVisible();
});
