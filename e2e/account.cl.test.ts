import type { Page } from '@playwright/test';
import { expect, test } from './app';
import { button, leave } from './shopper';

const shown = (page: Page, placeholder: string) =>
  page.getByPlaceholder(placeholder).filter({ visible: true });

/** Opens the profile of a customer with an account. */
const openProfile = async (page: Page) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Ingresar' }).click();
  await shown(page, 'Email').fill('beto@mail.com');
  await shown(page, 'Contraseña').fill('Clave123!');
  await button(page, 'Ingresar').click();
  await page.getByRole('tab', { name: 'Perfil' }).click();
};

test('a visitor makes an account, forgets the password, and comes in again', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('tab', { name: 'Ingresar' }).click();
  await page.getByText('Regístrate', { exact: true }).click();
  await shown(page, 'Nombre').fill('Eva Soto');
  await shown(page, 'Email').fill('ana@mail.com');
  await shown(page, 'Teléfono').fill('955557788');
  await shown(page, 'Contraseña').fill('Clave123!');
  await button(page, 'Crear Cuenta').click();
  await expect(page.getByText('Ya existe una cuenta con el email ingresado.')).toBeVisible();
  await shown(page, 'Email').fill('Eva.Sot@mail.com');
  await button(page, 'Crear Cuenta').click();
  await expect(page.getByLabel('Código')).toBeVisible();
  await leave(page, page.getByLabel('Código'));
  await shown(page, 'Email').fill('Eva.Soto@mail.com');
  await button(page, 'Crear Cuenta').click();
  await page.getByLabel('Código').fill('111111');
  await expect(page.getByText('El código introducido es inválido')).toBeVisible();
  await page.getByLabel('Código').pressSequentially('123456');
  await page.getByRole('tab', { name: 'Perfil' }).click();
  await expect(page.getByText('Eva Soto')).toBeVisible();

  await button(page, 'Salir de la cuenta').click();
  await page.getByText('Olvidé mi contraseña').click();
  await shown(page, 'Email').fill('eva.soto@mail.com');
  await button(page, 'Enviar').click();
  await page.getByLabel('Código').fill('123456');
  await shown(page, 'Contraseña').fill('Nueva456?');
  await button(page, 'Enviar').click();
  await button(page, 'Ir al ingreso').click();
  await shown(page, 'Email').fill('eva.soto@mail.com');
  await shown(page, 'Contraseña').fill('Nueva456?');
  await button(page, 'Ingresar').click();
  await expect(page.getByRole('tab', { name: 'Perfil' })).toBeVisible();
});

test('a request to the help desk survives a failure, and goes out once', async ({ page, backend }) => {
  await openProfile(page);
  await button(page, 'Contacto').click();
  await shown(page, 'Email').fill('beto@mail.com');
  await shown(page, 'Teléfono').fill('912345678');
  await page.getByLabel('Descripción').fill('La pizza llegó fría y sin orégano');
  await backend.fail({ method: 'POST', path: '/contact/requests.json', times: 1, answer: { status: 500 } });
  await button(page, 'Enviar').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Volver' }).click();
  await expect(page.getByLabel('Descripción')).toHaveValue('La pizza llegó fría y sin orégano');
  await button(page, 'Enviar').click();
  await page
    .getByRole('dialog', { name: /^Recibimos tu solicitud/ })
    .getByRole('button')
    .click();
  await expect(page.getByRole('heading', { name: 'Mi Perfil' })).toBeVisible();
});

test('help shows the answer that was searched for, each time', async ({ page }) => {
  await openProfile(page);
  await button(page, 'Ayuda').click();

  const answer = page.getByText(/^Eliges cómo pagar/);
  const find = async () => {
    await shown(page, 'Buscar...').last().fill('pago');
    await button(page, '¿Cómo pago? - Pagos').click();
    await expect(answer).toBeInViewport();
  };
  await find();
  await button(page, '¿Cómo pago?').click();
  await expect(answer).toBeHidden();
  await find();
  await button(page, '¿Puedo cambiar o anular mi pedido?').click();
  await expect(page.getByText(/^Apenas confirmas/)).toBeInViewport();
  await expect(answer).toBeHidden();
});
