import { sampleCombo, sampleLine } from '../../../test/samples';
import type { GroupProduct, OfferLine, ProductLine } from '../models/cart';
import { switchVariant } from './upselling';

const better = { menuableId: 12, size: 'family', deltaPrice: 3000 };

const pizza: GroupProduct = {
  offerGroupId: 5,
  menuableId: 11,
  menuableType: 'PizzaVariant',
  name: 'Pepperoni',
  size: 'medium',
};

test.each<[string, ProductLine | OfferLine, (line: ProductLine | OfferLine) => unknown]>([
  [
    'a pizza',
    sampleLine({ menuableId: 11, size: 'medium', upsellingVariant: better }),
    line => 'menuableId' in line && [line.menuableId, line.size],
  ],
  [
    'the pizza of a combo',
    sampleCombo({
      groupProducts: [{ ...pizza, offerGroupId: 4 }, pizza],
      upsellingVariant: { ...better, groupProduct: { menuableId: 11, offerGroupId: 5 } },
    }),
    line => 'groupProducts' in line && line.groupProducts.map(({ menuableId, size }) => [menuableId, size]),
  ],
])('%s gets bigger, and again as it was', (_, line, shown) => {
  const before = shown(line);
  const bigger = switchVariant(line) as typeof line;
  expect(JSON.stringify(shown(bigger))).toContain('12,"family"');
  expect(shown(switchVariant(bigger) as typeof line)).toEqual(before);
});
