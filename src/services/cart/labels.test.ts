import { sampleCombo, sampleLine } from '../../../test/samples';
import { loadSharedTexts } from '../../../test/texts';
import type { GroupProduct } from '../models/cart';
import type { Topping } from '../pizza/composition';
import { buildVariantName, withLabel } from './labels';

beforeAll(loadSharedTexts);

const pizza = { menuableType: 'PizzaVariant', menuableId: 11, name: 'Pepperoni', crust: 'traditional' };
const chosen = { ...pizza, size: 'medium', variantName: 'Mediana, Tradicional.\nPepperoni, Jamón x2' };
const priced = { ...pizza, size: 'family', variantName: '' };
const cola = { menuableType: 'ComplementVariant', menuableId: 12, name: 'Cola', variantName: '1,5 L' };
const wings = { menuableType: 'Complement', menuableId: 13, name: 'Alitas', variantName: '' };
const sauce = { menuableType: 'Complement', menuableId: 14, name: 'BBQ' };

const comboOf = (...products: object[]) =>
  sampleCombo({
    groupProducts: products.map((product, index) => ({ ...product, offerGroupId: index }) as GroupProduct),
  });

test('the kitchen reads which size was priced, and all that is on the pizza', () => {
  expect(withLabel(sampleLine(priced), sampleLine(chosen)).variantName).toBe(
    'Familiar, Tradicional.\nPepperoni, Jamón x2',
  );
});

test('a combo tells all of its products, also once it is priced anew', () => {
  const once = withLabel(comboOf(priced, cola, { ...wings, side: sauce }), comboOf(chosen, cola, wings));
  expect(once.variantName).toBe(
    'Pepperoni Familiar, Tradicional.\nPepperoni, Jamón x2\n\nCola 1,5 L\n\nAlitas BBQ',
  );
  expect(withLabel(comboOf(priced, cola, { ...wings, side: sauce }), once)).toEqual(once);
});

test('a pizza of two halves tells what is on which', () => {
  const topping = (name: string, category: string, side: string, quantity = 1) =>
    ({ name, category, side, quantity }) as Topping;
  const toppings = [
    topping('Piña', 'vegetable', 'right'),
    topping('Jamón', 'meat', 'left', 2),
    topping('Salsa', 'base_sauce', 'left'),
    topping('Sin cortar', 'not_ingredient', 'all'),
  ];
  expect(buildVariantName({ size: 'family', crust: 'thin', toppings })).toBe(
    'Familiar, Delgada.\nSin cortar.\nMitad 1: Salsa, Jamón x2.\nMitad 2: Piña',
  );
});
