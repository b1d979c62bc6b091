import type { Promotion } from '@services/models/menu';
import { sampleProduct } from '../../../../test/samples';
import { rowsOf } from './rows';
import { filterMenu, menuSections } from './sections';

const offer = (id: number, more: object = {}) => ({ id, name: `Combo ${id}`, ...more }) as Promotion;

test('offers for certain levels come before those for everybody', () => {
  const offers = [offer(2), offer(1, { loyaltyLevels: [{ level: 2 }] })];
  const rows = rowsOf(menuSections(offers, [], true), false);
  expect(rows.map(({ key }) => key)).toEqual(['promotions', 'offer1', 'offer2']);
});

test('a search reads what the menu says of a product that has no description itself', () => {
  const entry = sampleProduct({
    description: 'Se sirven tibios, con jamón',
    menuable: { description: null },
  });
  const found = (phrase: string) => filterMenu(menuSections([], [entry]), phrase).length;
  expect([found('TIBIOS'), found('jamon'), found('tibíos'), found('fríos')]).toEqual([1, 1, 1, 0]);
});
