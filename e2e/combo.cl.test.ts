import { expect, test } from './app';
import { button, NOON, openMenu } from './shopper';

test.beforeEach(({ backend }) => backend.setClock(NOON));

test('a customer makes up a combo, though the connection fails on the way', async ({ page, backend }) => {
  await openMenu(page);
  await backend.fail({ method: 'GET', path: '/pizzas/*', times: 1, answer: { status: 500 } });
  await button(page, /^Combo Once/).click();
  await page.getByText('Pepperoni', { exact: true }).filter({ visible: true }).click();
  await button(page, 'Intentar nuevamente').click();
  await button(page, /^Siguiente/).click();
  await page.getByText('Cola', { exact: true }).filter({ visible: true }).click();
  await button(page, /^Finalizar/).click();
  await button(page, /Cola$/).click();
  await button(page, 'Si, quitar').click();
  await page.getByText('Agua mineral', { exact: true }).filter({ visible: true }).click();
  await button(page, 'Añadir al carrito').click();
  await expect(button(page, /Revisar el pedido/)).toContainText('10.490');
  await button(page, /Revisar el pedido/).click();
  await expect(button(page, /Continuar al pago/)).toContainText('10.490');
});
