import { validateNIF, validateNIT, validateRUC } from './taxNumbers';

test.each([
  ['000000000', true],
  ['123456789', true],
  ['500000000', true],
  ['123456780', false],
  ['12345678', false],
  ['1234567890', false],
  ['12345678 ', false],
  ['', false],
  [undefined, false],
])('that %p is a Portuguese tax number is %p', (value, valid) => {
  expect(validateNIF(value)).toBe(valid);
});

test.each([
  ['6-K', true],
  ['6k', true],
  ['1-9', true],
  ['19', true],
  ['5-1', true],
  ['5-2', false],
  ['576937-K', true],
  ['K', false],
  ['-9', false],
  ['1-9-9', false],
  ['', false],
  [undefined, false],
])('that %p is a Guatemalan tax number is %p', (value, valid) => {
  expect(validateNIT(value)).toBe(valid);
});

test.each([
  ['12345678-1-2050', true],
  ['123456789-A-1950', true],
  ['12345678-1-2051', false],
  ['12345678-1-1949', false],
  ['1234567-1-2000', false],
  ['12345678-a-2000', false],
  ['12345678-12-2000', false],
  [undefined, false],
])('that %p is a Panamanian tax number is %p', (value, valid) => {
  expect(validateRUC(value)).toBe(valid);
});
