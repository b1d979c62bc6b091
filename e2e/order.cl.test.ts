import { expect, test } from './app';
import { button, goToCheckout, leave, NOON, openMenu, payBy, takePizza, tellWhoOrders } from './shopper';

test.beforeEach(({ backend }) => backend.setClock(NOON));

test('a visitor orders a pizza, and keeps its points by making an account', async ({ page }) => {
  await openMenu(page);
  await takePizza(page);
  // This text is only for screen readers.
  await expect(page.getByText('Productos en el carrito: 1')).toBeAttached();
  await goToCheckout(page);
  await payBy(page, 'Efectivo');
  await tellWhoOrders(page);
  await expect(page.getByText('Tu pedido se ha realizado con éxito.')).toBeVisible({ timeout: 30_000 });

  await page.getByText(/Sumaste ★ \d+ Crusto Puntos/).click();
  await page.getByPlaceholder('Contraseña').fill('Clave123!');
  await button(page, 'Confirmar').click();
  await page.getByLabel('Código').fill('123456');
  await expect(page.getByText('Tu pedido ha sido recibido.')).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Perfil' })).toBeVisible();
});

test('an order whose answer is lost is placed once', async ({ page, backend }) => {
  await openMenu(page);
  await takePizza(page);
  await goToCheckout(page);
  await payBy(page, 'Efectivo');
  await backend.fail({ method: 'POST', path: '/orders', times: 1, drop: true });
  await tellWhoOrders(page);
  await expect(page.getByText('Tu pedido se ha realizado con éxito.')).toBeVisible({ timeout: 50_000 });
  await button(page, 'Ir a mi pedido').click();
  await expect(page.getByText('Tu pedido ha sido recibido.')).toHaveCount(1);
});

test('the back button never leaves an order that is being made', async ({ page }) => {
  await openMenu(page);
  await takePizza(page);
  await goToCheckout(page);
  await payBy(page, 'Efectivo');
  await tellWhoOrders(page);
  await expect(page.getByText('Tu pedido se está generando')).toBeVisible();
  for (let press = 0; press < 15; press += 1) {
    await page.goBack();
    // Nobody can press faster than this.
    await page.waitForTimeout(80);
  }
  await expect(page.getByText('Tu pedido se ha realizado con éxito.')).toBeVisible({ timeout: 30_000 });
});

test('a visitor who leaves the bank’s page finds the cart as it was, and pays then', async ({
  page,
  context,
}) => {
  await openMenu(page);
  await takePizza(page);
  await goToCheckout(page);
  await payBy(page, 'WebPay');
  await tellWhoOrders(page);
  const onward = button(page, 'Continuar');
  const openBank = async () => {
    await expect(page.getByText('Continúa en otra pestaña')).toBeVisible({ timeout: 30_000 });
    const [bank] = await Promise.all([context.waitForEvent('page'), onward.click()]);
    return bank.getByRole('button', { name: 'Pagar' });
  };
  await expect(await openBank()).toBeVisible();
  await leave(page, page.getByText('Continúa en otra pestaña'));

  await button(page, /Confirmar pedido/i).click();
  await onward.click();
  await (await openBank()).click();
  await expect(page.getByText('Tu pedido se ha realizado con éxito.')).toBeVisible({ timeout: 30_000 });
});

test('who finds the page loaded anew while the order was checked reads that nothing was ordered', async ({
  page,
  backend,
}) => {
  await openMenu(page);
  await takePizza(page);
  await goToCheckout(page);
  await payBy(page, 'Efectivo');
  await backend.fail({ method: 'POST', path: '/shopping_carts/prices', times: 1, delay_ms: 30_000 });
  await Promise.all([page.waitForRequest(/shopping_carts.prices/), tellWhoOrders(page)]);
  await page.reload();
  await expect(page.getByText(/Tu pedido no se envió/)).toBeVisible();
  await button(page, 'Volver').click();
  await expect(button(page, /Revisar el pedido/)).toBeVisible();
  const calls = await backend.get<{ method: string }[]>('/requests?path=/orders');
  expect(calls.filter(({ method }) => method === 'POST')).toEqual([]);
});
