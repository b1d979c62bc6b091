import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { button, goToCheckout, NOON, openMenu, payBy, takePizza } from './shopper';

const openSignIn = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Ingresar' }).click();
};

const signIn = async (page: Page, email: string, password = 'Clave123!') => {
  await page.getByLabel('Email').fill(email);
  await page.getByLabel('Contraseña', { exact: true }).fill(password);
  await page.getByLabel('Contraseña', { exact: true }).press('Enter');
};

const isSignedIn = (page: Page) => expect(page.getByRole('tab', { name: 'Perfil' })).toBeVisible();

test('a customer mistypes the password, signs in, is still signed in later, and signs out', async ({
  page,
  backend,
}) => {
  await openSignIn(page);
  await signIn(page, 'Beto@mail.com', 'Clave123');
  await expect(page.getByText('Email y/o contraseña incorrectos')).toBeVisible();
  await backend.fail({
    method: 'POST',
    path: '/directory/RespondToAuthChallenge',
    times: 1,
    answer: {
      status: 400,
      body: { __type: 'NotAuthorizedException', message: 'Password attempts exceeded' },
    },
  });
  await signIn(page, 'Beto@mail.com');
  await expect(page.getByText('Límite de intentos excedido')).toBeVisible();
  await signIn(page, 'Beto@mail.com');
  await isSignedIn(page);
  await page.reload();
  await isSignedIn(page);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await page.getByRole('button', { name: 'Salir de la cuenta' }).click();
  await expect(page.getByRole('button', { name: 'Google' })).toBeVisible();
  await page.reload();
  await expect(page.getByRole('tab', { name: 'Ingresar' })).toBeVisible();
});

test('the menu shows the tab of its section, though a tab before it has gone with the sign-in', async ({
  page,
}) => {
  await openSignIn(page);
  await signIn(page, 'beto@mail.com');
  await isSignedIn(page);
  const pizzas = page.getByRole('tab', { name: 'Pizzas' });
  await pizzas.click();
  await button(page, /^Infierno/).click();
  await button(page, 'Cerrar').last().click();
  await expect(page.getByRole('tab', { name: 'Crusto Puntos' })).toHaveCount(1);
  await expect(pizzas).toBeInViewport();
});

test('signing in or out in one tab does so in all', async ({ page, context }) => {
  const other = await context.newPage();
  await other.goto('/');
  await expect(other.getByRole('tab', { name: 'Ingresar' })).toBeVisible();
  await openSignIn(page);
  await signIn(page, 'beto@mail.com');
  await isSignedIn(page);
  await isSignedIn(other);
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await page.getByRole('button', { name: 'Salir de la cuenta' }).click();
  await expect(other.getByRole('tab', { name: 'Ingresar' })).toBeVisible();
});

test('customers without an address are asked for it after signing in; later starts open the menu, even if its store doesn’t answer', async ({
  page,
  backend,
}) => {
  await openSignIn(page);
  await signIn(page, 'ana@mail.com');
  await expect(page.getByRole('heading', { name: '¿Dónde quieres pedir hoy?' }).last()).toBeVisible();
  await backend.fail({ method: 'GET', path: '/stores/7', hang: true });
  await page.reload();
  await expect(page.getByRole('button', { name: 'Intentar nuevamente' })).toBeVisible({ timeout: 30_000 });
  await expect(page.getByRole('tab', { name: 'Menú' })).toBeVisible();
});

test('a backend in maintenance closes the app, but not while it starts', async ({ page, backend }) => {
  await backend.fail({ method: 'GET', path: '/core_settings', answer: { status: 503 } });
  await openSignIn(page);
  await backend.fail({ method: 'GET', path: '/legacy_users/*', answer: { status: 503 } });
  await signIn(page, 'ana@mail.com');
  await expect(page.getByText('Estamos trabajando para mejorar nuestros servicios')).toBeVisible();
});

test('a customer signs in with an outside account as soon as the browser can open its page, and needs no password', async ({
  page,
}) => {
  await openSignIn(page);
  await page.evaluate(() => {
    const { open } = window;
    window.open = () => {
      window.open = open;
      return null;
    };
  });
  const alerted = page.waitForEvent('dialog');
  page.once('dialog', alert => alert.accept());
  await page.getByRole('button', { name: 'Google' }).click();
  expect((await alerted).message()).toBe('Hubo un error al iniciar sesión');

  const openProvider = async (timeout: number) => {
    const opened = page.waitForEvent('popup', { timeout });
    await page.getByRole('button', { name: 'Google' }).click();
    return opened;
  };
  await (await openProvider(10_000)).close();
  await expect(async () => {
    const provider = await openProvider(2000);
    await provider.getByRole('button', { name: 'sol@mail.com' }).click();
  }).toPass();
  await isSignedIn(page);

  await page.getByRole('tab', { name: 'Perfil' }).click();
  await page.getByText('Configurar cuenta').click();
  await page.getByRole('button', { name: 'Cambiar teléfono' }).click();
  await page.getByRole('textbox', { name: 'Teléfono' }).last().fill('955557788');
  await page.getByRole('button', { name: 'Guardar' }).last().click();
  await expect(page.getByRole('textbox', { name: 'Teléfono' })).toHaveValue('+56955557788');
});

test('a customer of whom only the name is missing gives one for the order', async ({ page, backend }) => {
  await backend.setClock(NOON);
  await backend.change('users/501', { name: '' });
  await openMenu(page);
  await takePizza(page);
  await page.getByRole('tab', { name: 'Ingresar' }).click();
  const opened = page.waitForEvent('popup');
  await button(page, 'Apple').click();
  const provider = await opened;
  await provider.getByRole('button', { name: 'ana@mail.com' }).click();
  await isSignedIn(page);

  await goToCheckout(page);
  await payBy(page, 'Efectivo');
  await button(page, /Confirmar pedido/i).click();
  await expect(page.getByPlaceholder('Email')).not.toBeEditable();
  await page.getByPlaceholder('Nombre').fill('Ana Soto');
  await button(page, 'Continuar').click();
  await expect(page.getByText('Tu pedido se ha realizado con éxito.')).toBeVisible({ timeout: 30_000 });
  const requests = await backend.get<{ method: string; body: unknown }[]>('/requests?path=/orders');
  expect(requests.find(({ method }) => method === 'POST')?.body).toMatchObject({
    order: { user_name: 'Ana Soto', user_email: 'ana@mail.com', user_phone: '+56912345678' },
  });
});

test('without a connection the sign-in says so, and works once there is one', async ({ page, context }) => {
  await openSignIn(page);
  await context.setOffline(true);
  const alerts: string[] = [];
  page.on('dialog', alert => {
    alerts.push(alert.message());
    alert.accept();
  });
  await signIn(page, 'beto@mail.com');
  await expect.poll(() => alerts).toEqual([expect.stringContaining('Verifique su conexión a internet')]);
  await context.setOffline(false);
  await page.getByRole('button', { name: 'Ingresar' }).click();
  await isSignedIn(page);
});

test('a link to the quick order asks a visitor to sign in first', async ({ page }) => {
  await page.goto('/quickorder');
  await expect(page.getByText('debes tener una sesión iniciada')).toBeVisible();
  await page.getByRole('button', { name: 'Volver' }).click();
  await signIn(page, 'beto@mail.com');
  await isSignedIn(page);
});

test('a link opens its promotion once, though a phone loads the page anew', async ({ page }) => {
  await openSignIn(page);
  await signIn(page, 'ana@mail.com');
  await button(page, 'Confirmar').click();
  await expect(page.getByRole('tab', { name: 'Perfil' })).toBeVisible();
  await page.goto('/menu?store_id=8&promo_id=31');
  const combo = page.getByRole('heading', { name: 'Arma tu combo' });
  await expect(combo).toBeVisible();
  await page.reload();
  await expect(page.getByText('Barrio Norte').first()).toBeVisible();
  await expect(page.getByRole('tab', { name: 'Pizzas' })).toBeVisible();
  await expect(combo).toHaveCount(0);
});
