import type { Catalogue } from '@services/models/menu';
import type { Order, OrderLine } from '@services/models/order';
import { sampleCombo, sampleLine } from '../../../../test/samples';
import { isRepeatable } from './repeatable';

const entry = (menuableId: number, productHide: boolean) => ({
  menuableId,
  menuableType: 'Complement',
  menuable: { productHide },
});

const catalogue = {
  menuList: [entry(1, false), entry(2, true)],
  ingredients: [],
  promotions: [{ id: 8 }],
} as unknown as Catalogue;

const product = (menuableId: number) => sampleLine({ menuableId, menuableType: 'Complement' });
const comboWith = (menuableId: number) =>
  sampleCombo({ offerId: 8, groupProducts: [{ ...product(menuableId), offerGroupId: 1 }] });

test.each<[string, OrderLine[], boolean]>([
  ['of what is on the menu', [product(1)], true],
  ['with a hidden product', [product(1), product(2)], false],
  ['with a product that is gone', [product(1), product(3)], false],
  ['of a combo, whose products the menu needn’t show', [comboWith(2)], true],
  ['of nothing', [], false],
])('an order %s is offered again: %s', (_, items, isOffered) => {
  expect(isRepeatable({ items } as Order, catalogue)).toBe(isOffered);
});
