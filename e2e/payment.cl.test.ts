import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { button, NOON } from './shopper';

/** Repeats the last order, up to the choice of a payment method. */
const repeatLastOrder = async (page: Page) => {
  await page.clock.install({ time: NOON });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Ingresar' }).click();
  await page.getByPlaceholder('Email').filter({ visible: true }).fill('ana@mail.com');
  await page.getByPlaceholder('Contraseña').filter({ visible: true }).fill('Clave123!');
  await button(page, 'Ingresar').click();
  await button(page, 'Confirmar').click();
  await button(page, 'Comprar ahora').click();
  await button(page, 'No, gracias').click();
  await page.getByText('Debes seleccionar un método de pago').click();
};

test.beforeEach(({ backend }) => backend.setClock(NOON));

test('a saved card pays once, though the app is opened anew before anybody knows', async ({
  page,
  backend,
}) => {
  await repeatLastOrder(page);
  await page.getByLabel(/4242/).filter({ visible: true }).click();

  await backend.fail({ method: 'POST', path: '/orders/*/payments/oneclick', job: { after_ms: 9000 } });
  await button(page, /Confirmar pedido/i).click();
  await expect(page.getByText('Tu pedido se está generando')).toBeVisible();
  await page.clock.fastForward(9000);
  await expect
    .poll(() => backend.get<unknown[]>('/requests?country=cl&path=/orders/*/payments/oneclick'), {
      timeout: 30_000,
    })
    .toHaveLength(1);
  await page.reload();
  await expect(page.getByText('Tu pedido se ha realizado con éxito.')).toBeVisible({ timeout: 30_000 });
  await button(page, 'Ir a mi pedido').click();
  await expect(page.getByText('Tu pedido ha sido recibido.')).toHaveCount(1);
  await page.getByRole('tab', { name: 'Menú' }).click();
  await expect(button(page, /Revisar el pedido/)).toHaveCount(0);
});

test('a card that a bank’s page has saved is chosen', async ({ page, context }) => {
  await repeatLastOrder(page);
  await button(page, 'Agregar Tarjeta').click();
  const [bank] = await Promise.all([context.waitForEvent('page'), button(page, 'Continuar').click()]);
  await bank.getByRole('button', { name: 'Guardar tarjeta' }).click();
  await expect(button(page, /1111/)).toBeInViewport();
});

test('the wallet’s page opens, and its payment is told once', async ({ page, context }) => {
  await repeatLastOrder(page);
  await page.getByLabel('Fpay').filter({ visible: true }).click();
  await button(page, /Confirmar pedido/i).click();
  await page.clock.fastForward(9000);
  const [wallet] = await Promise.all([context.waitForEvent('page'), button(page, 'Continuar').click()]);
  await wallet.getByRole('button', { name: 'Pagar' }).click();
  const success = page.getByText('Tu pedido se ha realizado con éxito.');
  await expect(success).toBeVisible({ timeout: 30_000 });
  await button(page, 'Cerrar').click();
  await page.clock.fastForward(9000);
  await expect(success).toHaveCount(0);
});

test('a script in a bank’s HTML never runs as the app', async ({ page }) => {
  await page.goto('/givenHtml.html');
  const ranAs = await page.evaluate(() => {
    const told = new Promise(resolve => {
      addEventListener('message', ({ data }) => resolve(data));
    });
    const frame = document.querySelector('iframe');
    if (frame) frame.srcdoc = '<script>parent.postMessage(origin, "*")</script>';
    return told;
  });
  expect(ranAs).toBe('null');
});
