import type { Promotion } from '@services/models/menu';
import { sampleCombo, sampleLine, sampleProduct } from '../../../../test/samples';
import { rowsOf } from './rows';
import { filterMenu, menuSections } from './sections';

const offer = (id: number, more: object = {}) => ({ id, name: `Combo ${id}`, ...more }) as Promotion;

const forSilver = offer(1, { loyaltyLevels: [{ level: 2 }], variants: [{ id: 1 }, { id: 10 }] });
const forAll = offer(2);
const cart = [sampleLine(), sampleCombo({ offerId: 10 }), sampleCombo({ offerId: 2 })];

const kinds = (isClassic: boolean) =>
  rowsOf(menuSections([forAll, forSilver], [], true), false, null, cart, isClassic).map(({ kind }) => kind);

test.each([
  [
    'what is for levels comes first, with what the cart has of it',
    false,
    ['title', 'offer', 'line', 'offer'],
  ],
  [
    'classic cards all show what the cart has',
    true,
    ['title', 'classicOffer', 'line', 'classicOffer', 'line'],
  ],
])('%s', (_, isClassic, expected) => {
  expect(kinds(isClassic)).toEqual(expected);
});

test('a search reads what the menu says of a product that has no description itself', () => {
  const entry = sampleProduct({
    description: 'Se sirven tibios, con jamón',
    menuable: { description: null },
  });
  const found = (phrase: string) => filterMenu(menuSections([], [entry]), phrase).length;
  expect([found('TIBIOS'), found('jamon'), found('tibíos'), found('fríos')]).toEqual([1, 1, 1, 0]);
});
