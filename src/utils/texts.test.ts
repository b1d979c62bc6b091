import { clearDiacritics, firstToUpper, onlyNumbers, removeNumbers } from './texts';

test('a payment choice splits into its method and its card', () => {
  expect([removeNumbers('oneclick12'), onlyNumbers('oneclick12')]).toEqual(['oneclick', '12']);
});

test('letters keep their place when they lose their marks', () => {
  expect(clearDiacritics('Menú, ñandú, Conceição')).toBe('Menu, nandu, Conceicao');
  expect(firstToUpper('élite Ñ')).toBe('Élite Ñ');
});
