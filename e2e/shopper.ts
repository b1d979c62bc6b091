import { expect, type Locator, type Page } from '@playwright/test';

/**
 * Noon of a Wednesday in this machine's time zone, by which the stores open. On Wednesdays some customers get free
 * deliveries.
 */
export const NOON = new Date(2026, 11, 23, 12).toISOString();

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });

/**
 * Leaves the screen that shows an element. While the screen slides in, the back button doesn't react, so this tries
 * again.
 */
export const leave = (page: Page, shown: Locator) =>
  expect(async () => {
    await button(page, 'Volver').last().click();
    await expect(shown).toHaveCount(0, { timeout: 1000 });
  }).toPass();

/** Opens the menu as a visitor who has chosen a delivery address. */
export const openMenu = async (page: Page) => {
  await page.clock.install({ time: NOON });
  await page.goto('/');
  await page.getByText('Ingrese su dirección').click();
  await page.getByPlaceholder('Av. Providencia 1234').fill('Av. Principal 100');
  await page.getByText('Santiago, Chile').click();
  await button(page, 'Confirmar').click();
};

/** Puts a pizza with a thin crust into the cart. */
export const takePizza = async (page: Page) => {
  await page.getByRole('tab', { name: 'Pizzas' }).click();
  await button(page, /^Infierno/).click();
  await page.getByText('Delgada').click();
  await button(page, /^Agregar \$/)
    .last()
    .click();
};

/** Goes from the cart's bar to the checkout, and declines further products. */
export const goToCheckout = async (page: Page) => {
  await button(page, /Revisar el pedido/).click();
  await button(page, /Continuar al pago/).click();
  await button(page, 'No, gracias').click();
};

export const payBy = async (page: Page, method: string) => {
  await page.getByText('Debes seleccionar un método de pago').click();
  await page.getByLabel(method).filter({ visible: true }).click();
};

export const tellWhoOrders = async (page: Page) => {
  await button(page, /Confirmar pedido/i).click();
  await page.getByPlaceholder('Nombre').fill('Eva Soto');
  await page.getByPlaceholder('Email').fill('eva.soto@mail.com');
  await page.getByPlaceholder('Teléfono').fill('955557777');
  await button(page, 'Continuar').click();
};
