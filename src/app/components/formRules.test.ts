import type { Country } from '@constants/countries';
import { yupResolver } from '@hookform/resolvers/yup';
import { inCountry } from '../../../test/country';
import { loadSharedTexts } from '../../../test/texts';

const rulesIn = (country: Country) =>
  inCountry(country, () => {
    loadSharedTexts();
    return require('./formRules') as typeof import('./formRules');
  });

/** Returns the message that a form shows below the field. */
const message = async (country: Country, field: string, value: unknown) => {
  const resolve = yupResolver(rulesIn(country).fieldsValidation<Record<string, unknown>>([field]));
  const options = { fields: {}, shouldUseNativeValidation: false };
  const { errors } = await resolve({ [field]: value }, undefined, options);
  return errors[field]?.message;
};

const characters = 'Caracteres no válidos';
const password = 'Debe contener mayúsculas, minúsculas, números y caracteres especiales';
const coupon = 'Código no válido. Verifica que esté correcto e intenta de nuevo.';

test.each<[Country, string, unknown, string | undefined]>([
  ['cl', 'name', '', 'Campo requerido'],
  ['cl', 'name', undefined, 'Campo requerido'],
  ['cl', 'name', '1', 'Debe tener al menos 3 caracteres'],
  ['cl', 'name', 'ñ'.repeat(60), undefined],
  ['cl', 'name', '1'.repeat(61), 'Debe tener menos de 60 caracteres'],
  ['cl', 'name', 'José Müller Ñíguez', undefined],
  ['cl', 'name', "O'Higgins", characters],
  ['cl', 'name', 'João Conceição', characters],
  ['pt', 'name', 'João Conceição', undefined],

  ['cl', 'email', 'ana.m-1@mail.example.cl', undefined],
  ['cl', 'email', 'a&b/c.d@mail.cl', undefined],
  ['cl', 'email', ' ana@mail.cl ', undefined],
  ['cl', 'email', 'a.b&c@mail.cl', 'El email es inválido'],
  ['cl', 'email', 'a..b@mail.cl', 'El email es inválido'],
  ['cl', 'email', 'ana@mail.c', 'El email es inválido'],
  ['cl', 'email', 'ana maria@mail.cl', 'El email es inválido'],
  ['cl', 'email', 'josé@mail.cl', 'El email es inválido'],
  ['cl', 'email', '"ana maria"@[10.0.0.1]', undefined],

  ['cl', 'phone', '+56', 'Campo requerido'],
  ['cl', 'phone', '+56 9123-45678', undefined],
  ['cl', 'phone', '9 1234 5678', undefined],
  ['cl', 'phone', '9 1234 56789', 'Formato incorrecto. Debe tener 11 números'],
  ['cl', 'phone', '+34912345678', 'Formato incorrecto. Debe empezar con +56'],
  ['cl', 'phone', '+5691234567', 'Formato incorrecto. Debe tener 11 números'],
  ['cl', 'phone', '+56912345678', undefined],
  ['pt', 'phone', '+351 912 345 678', undefined],

  ['cl', 'password', 'Ab1-', 'Debe tener al menos 8 caracteres'],
  ['cl', 'password', 'Abcdefg1', password],
  ['cl', 'password', 'Abcdef1=', password],
  ['cl', 'password', 'Abcdef1-', undefined],
  ['cl', 'password', 'Abcd ef1-', password],
  ['cl', 'password', 'Abcdefghijklm1-x', 'Debe tener como máximo 15 caracteres'],

  ['cl', 'coupon', undefined, undefined],
  ['cl', 'coupon', '', coupon],
  ['cl', 'coupon', 'Promo_10-x', undefined],
  ['cl', 'coupon', 'promo 10', coupon],
  ['cl', 'coupon', ' '.repeat(51), 'El cupón no puede tener más de 50 caracteres.'],

  ['cl', 'privacyPolicies', false, 'Debe aceptar las Políticas de Privacidad para registrarse'],
  ['cl', 'privacyPolicies', undefined, undefined],
  ['cl', 'newsletterSubscription', false, undefined],
])('in %s, a %s of %j is told "%s"', async (country, field, value, told) => {
  expect(await message(country, field, value)).toBe(told);
});

test('a bill takes names of companies', async () => {
  const { billingNameValidation, nameValidation } = rulesIn('cr');
  const company = 'Café “7 Mares” & Hijos, S.A.';
  expect(await billingNameValidation.isValid(company)).toBe(true);
  expect(await nameValidation.isValid(company)).toBe(false);
});
