import { expect, test } from './app';
import { button, goToCheckout, leave, NOON, openMenu, payBy, tellWhoOrders } from './shopper';

test.beforeEach(({ backend }) => backend.setClock(NOON));

test('a customer makes up a combo, though the connection fails on the way, and buys it', async ({
  page,
  backend,
}) => {
  await openMenu(page);
  await backend.fail({ method: 'GET', path: '/pizzas/*', times: 1, answer: { status: 500 } });
  await button(page, /^Combo Once/).click();
  await page.getByText('Pepperoni', { exact: true }).filter({ visible: true }).click();
  await button(page, 'Intentar nuevamente').click();
  await button(page, /^Siguiente/).click();
  await page.getByText('Cola', { exact: true }).filter({ visible: true }).click();
  await button(page, /^Finalizar/).click();
  await button(page, /Cola$/).click();
  await button(page, 'Sí, quitar').click();
  await page.getByText('Agua mineral', { exact: true }).filter({ visible: true }).click();
  await button(page, 'Añadir al carrito').click();
  await expect(button(page, /Revisar el pedido/)).toContainText('9.990');

  await goToCheckout(page);
  await payBy(page, 'Efectivo');
  await tellWhoOrders(page);
  await expect(page.getByText('Tu pedido se ha realizado con éxito.')).toBeVisible({ timeout: 30_000 });
});

test('step by step, a combo keeps what was chosen: on the way back, through failures, in the cart', async ({
  page,
  backend,
}) => {
  await backend.change('remote_config', { show_order_builder: false });
  await openMenu(page);
  const next = async (name = /^Siguiente/) => {
    await button(page, name).last().click();
    // The button ignores further presses for three seconds.
    await page.clock.runFor(3000);
  };
  const choosePizza = async (from: string, to: RegExp) => {
    await button(page, from).click();
    await button(page, to).click();
    await expect(button(page, to)).toHaveCount(1);
  };

  await backend.fail({ method: 'GET', path: '/offers/*', times: 1, answer: { status: 500 } });
  await button(page, /^Combo Familiar, Desde/).click();
  await button(page, 'Intentar nuevamente').click();
  await button(page, 'Saltar').click();
  await choosePizza('Pepperoni', /^Del Mar/);
  await next();
  await next();
  await page.getByRole('checkbox', { name: /^Alitas/ }).click();
  await page.getByRole('radio', { name: 'Ranch' }).click();
  for (const name of [/^Ranch/, /^Cola/]) {
    await leave(page, page.getByRole('radio', { name }).filter({ visible: true }));
  }
  await expect(button(page, /^Del Mar/)).toBeVisible();
  await next();
  await next();
  await expect(button(page, /^Finalizar/)).toContainText('19.980');
  await next(/^Finalizar/);

  await button(page, /Revisar el pedido/).click();
  await button(page, 'Personalizar').click();
  await choosePizza('Del Mar   |   +  $ 3.000', /^Pepperoni/);
  await next();
  await next();
  await expect(page.getByRole('radio', { name: 'Ranch' })).toBeChecked();
  await next(/^Personalizar/);
  await expect(button(page, /Continuar al pago/)).toContainText('16.980');
});
