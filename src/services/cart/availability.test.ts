import {
  sampleCombo,
  sampleGiftCard,
  sampleLine,
  sampleProduct,
  samplePromotion,
} from '../../../test/samples';
import type { CartLine, Ingredient, PizzaHalf } from '../models/cart';
import type { Catalogue, MenuVariant } from '../models/menu';
import { findMenuEntryForLine, isAvailable } from './availability';
import { getMenuItemData } from './menuLines';

const variant = (menuableId: number, menuableType: string): MenuVariant => ({
  ...{ id: menuableId * 10, menuableId, menuableType, price: 1, priceCurrency: 'CLP' },
  menuable: { id: menuableId },
});

const catalogue: Catalogue = {
  menuList: [
    sampleProduct({ id: 1, menuableType: 'Pizza', variants: [variant(11, 'PizzaVariant')] }),
    sampleProduct({ id: 2, menuableType: 'Pizza', variants: [variant(22, 'PizzaVariant')] }),
    sampleProduct({ id: 2, variants: [variant(21, 'Complement')] }),
    sampleProduct({ id: 3, variants: [variant(31, 'ComplementVariant')] }),
  ],
  ingredients: [{ id: 5 } as Catalogue['ingredients'][number]],
  promotions: [samplePromotion({ id: 8, variants: [samplePromotion({ id: 9 })] })],
  banners: [],
};

const pizza = { menuableId: 11, menuableType: 'PizzaVariant', name: 'Pepperoni' };
const adding = (id: number): Ingredient[] => [{ id, name: 'Jamón', action: 'add' }];
const halves = (right: Partial<PizzaHalf>) => ({ left: pizza, right: { ...pizza, ...right } });
const sauce = (menuableId: number) => ({ menuableId, menuableType: 'Complement' });
const wings = { menuableId: 2, menuableType: 'Complement' };

test.each<[what: string, line: CartLine, isSold: boolean]>([
  ['a pizza with what the store has', sampleLine({ ...pizza, ingredients: adding(5) }), true],
  ['a pizza with what it has no more', sampleLine({ ...pizza, ingredients: adding(6) }), false],
  ['a size that only a drink has', sampleLine({ ...pizza, menuableId: 31 }), false],
  ['halves that are both made', sampleLine({ ...pizza, halves: halves({}) }), true],
  ['a half that isn’t', sampleLine({ ...pizza, halves: halves({ menuableId: 12 }) }), false],
  ['a half without its ham', sampleLine({ ...pizza, halves: halves({ ingredients: adding(6) }) }), false],
  ['a side with its sauce', sampleLine({ ...wings, side: sauce(21) }), true],
  ['a side whose sauce has gone', sampleLine({ ...wings, side: sauce(22) }), false],
  ['one of a group of promotions', sampleCombo({ offerId: 9 }), true],
  ['a combo that is over', sampleCombo({ offerId: 7 }), false],
  [
    'a combo that lacks a product',
    sampleCombo({ groupProducts: [{ ...pizza, menuableId: 12, offerGroupId: 1 }] }),
    false,
  ],
  ['a gift card', sampleGiftCard(), true],
])('whether %s is sold', (_, line, isSold) => {
  expect(isAvailable(catalogue, line)).toBe(isSold);
});

test('an ordered product is called as on the menu, and as it was when it has left it', () => {
  const ordered = { ...pizza, variantName: 'Familiar', offerGroupId: 1 };
  expect(getMenuItemData(ordered, catalogue.menuList)).toMatchObject({ name: 'Palitos de ajo' });
  expect(getMenuItemData({ ...ordered, menuableId: 12 }, catalogue.menuList)).toEqual({});
});

test('a product opens in the version that was ordered', () => {
  expect(findMenuEntryForLine(catalogue.menuList, pizza)).toMatchObject({ id: 1, selectedVariantId: 110 });
});
