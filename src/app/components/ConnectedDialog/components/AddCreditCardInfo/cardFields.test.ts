/*
 * Checks how card fields are formatted, converted for sending and validated, with tables of typed
 * values and expected results. The expected messages are the Spanish texts of the country chosen
 * below.
 */
import { inCountry } from '../../../../../../test/country';
import { loadSharedTexts } from '../../../../../../test/texts';

/**
 * The module is required inside the callback, after the texts are loaded, so that it is evaluated
 * under the chosen country.
 */
const { cardSchema, fieldFormatter, rearrangeExpiryNumbers } = inCountry('pa', () => {
  loadSharedTexts();
  return require('./cardFields') as typeof import('./cardFields');
});

// Fewer than four digits leave the text as typed, which is why `4 1a` is unchanged. A space only
// follows a group if another digit comes after it, so `4111` gets none.
test.each([
  ['4111111111111111', '4111 1111 1111 1111'],
  ['4111 1111-1111 1111 999', '4111 1111 1111 1111'],
  ['378282246310005', '3782 8224 6310 005'],
  ['41111', '4111 1'],
  ['4111', '4111'],
  ['4 1a', '4 1a'],
])('the card number %s reads %s', (typed, shown) => {
  expect(fieldFormatter.creditCardNumber(typed)).toBe(shown);
});

// The slash needs all four digits. `12/2` is reduced to `122`, and swapping its parts gives `2`
// and `12`, hence `212`.
test.each([
  ['1225', '12/25', '2512'],
  ['12/25', '12/25', '2512'],
  ['12255', '12/25', '2512'],
  ['12/2', '122', '212'],
])('the expiry date %s reads %s and goes out as %s', (typed, shown, sent) => {
  expect(fieldFormatter.creditCardExpiryDate(typed)).toBe(shown);
  expect(rearrangeExpiryNumbers(shown)).toBe(sent);
});

const complaints = async (creditCardNumber: string, creditCardExpiryDate: string) => {
  const values = { creditCardNumber, creditCardExpiryDate };
  const told = async (field: keyof typeof values) => {
    try {
      await cardSchema(false).validateAt(field, values);
      return undefined;
    } catch (error) {
      return error instanceof Error ? error.message : error;
    }
  };
  return [await told('creditCardNumber'), await told('creditCardExpiryDate')];
};

// `12/2` has four characters and passes the length rule, but its three digits fail the next one,
// which has the same message. `12/99` runs until the start of January 2100, while `13/99` fails
// because of its month.
test.each([
  ['', '', 'Campo requerido', 'Campo requerido'],
  ['411a', '12-25', 'Caracteres no válidos', 'Caracteres no válidos'],
  ['411', '122', 'Debe tener al menos 16 caracteres', 'Debe tener al menos 4 caracteres'],
  ['3782 8224 6310 005', '12/2', undefined, 'Debe tener al menos 4 caracteres'],
  ['4111111111111111', '1299', undefined, undefined],
  ['4111 1111 1111 1111', '12/99', undefined, undefined],
  ['4111 1111 1111 1111', '12/25', undefined, 'La tarjeta está vencida o la fecha no es válida'],
  ['4111 1111 1111 1111', '13/99', undefined, 'La tarjeta está vencida o la fecha no es válida'],
])('of a card %j until %j the form says %j and %j', async (number, expiry, ofNumber, ofExpiry) => {
  expect(await complaints(number, expiry)).toEqual([ofNumber, ofExpiry]);
});
