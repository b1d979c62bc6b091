import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { button, goToCheckout, NOON, openMenu, payBy, takePizza, tellWhoOrders } from './shopper';

/** Lists the tabs' names for screen readers, because those at the bottom show pictures. */
const tabNames = (page: Page) =>
  page.getByRole('tab').evaluateAll(tabs => tabs.flatMap(tab => tab.getAttribute('aria-label') ?? []));

test('the app opens on its menu, with a tab for each part of it', async ({ page, backend }) => {
  await page.goto('/');
  await expect
    .poll(() => tabNames(page))
    .toEqual(['Menú', 'Crusto Puntos', 'Gift Card', 'Pedidos', 'Ingresar']);
  await page.getByRole('tab', { name: 'Pedidos' }).click();
  await expect(page.getByRole('heading', { name: 'Mis Pedidos' })).toBeVisible();

  const reports =
    await backend.get<{ name: string; data: { screen_name?: string } }[]>('/reports?country=cl');
  const left = reports.filter(({ name }) => name === 'screen_view').map(({ data }) => data.screen_name);
  expect(left, 'each screen is reported once, when it is left').toEqual(['InitialLoading', 'Menu']);
});

test('without a backend the app still reaches its tabs', async ({ page, backend }) => {
  await page.route(`${backend.address}/**`, route => route.abort());
  await page.goto('/');
  await expect.poll(() => tabNames(page)).toEqual(['Menú', 'Crusto Puntos', 'Pedidos', 'Ingresar']);
});

test('a start whose connection breaks is repeated', async ({ page }) => {
  await page.route('**/web/index-*.js', route => route.abort(), { times: 2 });
  await page.goto('/');
  await expect(page.getByRole('tab').first()).toBeVisible({ timeout: 15_000 });
});

test('the app doesn’t start inside another site’s page', async ({ page, context, backend, baseURL }) => {
  await page.goto(`${backend.address}/control`);
  await page.evaluate(address => {
    const frame = document.createElement('iframe');
    frame.src = String(address);
    document.body.replaceChildren(frame);
  }, baseURL);
  // A window that is opened later starts after the frame, so by then the frame would show the tabs as well.
  const own = await context.newPage();
  await own.goto('/');
  await expect(own.getByRole('tab').first()).toBeVisible();
  await expect(page.frameLocator('iframe').getByRole('tab')).toHaveCount(0);
});

test('buttons that close a screen show their symbols even without pictures', async ({ page }) => {
  await page.route('**/*', route =>
    route.request().resourceType() === 'image' ? route.abort() : route.continue(),
  );
  await page.goto('/');
  await page.getByRole('tab', { name: 'Ingresar' }).click();
  await expect(page.getByRole('button', { name: 'Cerrar' })).toHaveText(/./);
  await page.getByText('Olvidé mi contraseña').click();
  await expect(page.getByRole('button', { name: 'Volver' })).toHaveText(/./);
});

test('a browser without constructed style sheets loads the app’s letters and symbols', async ({ page }) => {
  await page.addInitScript(() => Reflect.deleteProperty(window, 'CSSStyleSheet'));
  await page.goto('/');
  const loaded = () =>
    page.evaluate(() => [...document.fonts].map(({ family }) => family.replaceAll('"', '')));
  await expect.poll(loaded).toEqual(expect.arrayContaining(['Crusto Sans', 'CrustoIcons']));
});

test('a sheet whose code can’t be loaded can be closed', async ({ page }) => {
  await page.route('**/sheets-*.js', () => undefined);
  await page.goto('/');
  await page.getByRole('tab', { name: 'Pizzas' }).click();
  await page.getByRole('button', { name: /^Vegetariana/ }).click();
  const wayBack = page.getByRole('button', { name: 'Cerrar' });
  await wayBack.click();
  await expect(wayBack).toHaveCount(0);
});

test('a page whose scripts a release has replaced still takes orders, and signs customers in', async ({
  page,
  backend,
}) => {
  await backend.setClock(NOON);
  // What signs customers in is loaded last.
  const isLoaded = page.waitForResponse('**/pool-*.js');
  await openMenu(page);
  await (await isLoaded).finished();
  // Servers answer with the page where a file is missing.
  await page.route('**/*.js', route => route.fulfill({ contentType: 'text/html', body: '<!DOCTYPE html>' }));
  await takePizza(page);
  await goToCheckout(page);
  await payBy(page, 'Efectivo');
  await tellWhoOrders(page);
  await expect(page.getByText('Tu pedido se ha realizado con éxito.')).toBeVisible({ timeout: 30_000 });
  await button(page, 'Ir a mi pedido').click();

  await page.getByRole('tab', { name: 'Ingresar' }).click();
  await page.getByLabel('Email').fill('beto@mail.com');
  await page.getByLabel('Contraseña', { exact: true }).fill('Clave123!');
  await page.getByLabel('Contraseña', { exact: true }).press('Enter');
  await expect(page.getByRole('tab', { name: 'Perfil' })).toBeVisible();
});

test('the keyboard reaches the visible screen, and none below it', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Ingresar' }).press('Enter');
  await expect(page.getByLabel('Email')).toBeVisible();
  await page.getByRole('button', { name: 'Cerrar' }).press('Shift+Tab');
  await expect(page.getByRole('tab', { name: 'Ingresar', includeHidden: true })).not.toBeFocused();
});

test('the browser’s back button closes what lies on top, and leaves the app at last', async ({ page }) => {
  await page.goto('/');
  const email = page.getByPlaceholder('Email');
  const phone = page.getByPlaceholder('Teléfono');
  await page.getByRole('tab', { name: 'Ingresar' }).click();
  await page.getByText('Regístrate').click();
  await expect(phone).toBeInViewport();
  await page.goBack();
  await expect(phone).toHaveCount(0);
  await expect(email).toBeInViewport();
  await page.goBack();
  await expect(email).toHaveCount(0);
  await expect(page.getByRole('tab', { name: 'Pizzas' })).toBeInViewport();
  await page.goBack();
  await expect(page).toHaveURL('about:blank');
});

test('the keyboard goes on from a field that it has cleared, and from an address that it has chosen', async ({
  page,
}) => {
  await page.clock.install({ time: NOON });
  await page.goto('/');
  const search = page.getByRole('textbox', { name: '¿Qué te apetece hoy?' });
  await search.press('Tab');
  await expect(page.getByRole('button', { name: 'Borrar el texto' })).toHaveCount(0);
  await search.fill('pepperoni');
  await page.getByRole('button', { name: 'Borrar el texto' }).press('Enter');
  await expect(search).toBeFocused();

  await page.getByText('Ingrese su dirección').click();
  await page.getByRole('textbox', { name: 'Dirección' }).fill('Av. Principal 100');
  await page.getByRole('button', { name: /Santiago, Chile/ }).press('Enter');
  const delivery = page.getByRole('tab', { name: 'Delivery' });
  await expect(delivery).toBeVisible();
  await expect(page.locator(':focus').filter({ has: delivery })).toHaveCount(1);
});
