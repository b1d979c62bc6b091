import { ingredientOrder } from '@constants/pizzas';
import { isPizza, type Side, sides } from '@constants/products';
import { strings } from '@translations/cart';
import { getCrust, getSize } from '@translations/names';
import {
  type CartLine,
  type GroupProduct,
  isGiftCardLine,
  isOfferLine,
  type NewLine,
  type ProductLine,
} from '../models/cart';
import type { Composition } from '../pizza/composition';

const BETWEEN_PARTS = '.\n';
const BETWEEN_PRODUCTS = '\n\n';

type Labelled = Pick<ProductLine, 'menuableType' | 'size' | 'crust' | 'variantName'>;

const joined = (parts: readonly (string | undefined)[], separator: string) =>
  parts.filter(Boolean).join(separator);

const doughLabel = (size: string | null | undefined, crust: string | null | undefined) =>
  joined([getSize(size), getCrust(crust)], ', ');

/** The kitchen's text for a pizza: its size and crust, what is on the whole pizza, and what is on each half. */
export const buildVariantName = ({
  size,
  crust,
  toppings,
}: Pick<Composition, 'size' | 'crust' | 'toppings'>) => {
  const sorted = [...toppings].sort(
    (one, other) => ingredientOrder.indexOf(one.category) - ingredientOrder.indexOf(other.category),
  );
  const listOf = (side: Side, title = '') => {
    const names = sorted
      .filter(topping => topping.side === side)
      .map(({ name, quantity }) => (quantity > 1 ? `${name} x${quantity}` : name));
    return names.length > 0 ? joined([title, names.join(', ')], ': ') : '';
  };
  return joined(
    [
      doughLabel(size, crust),
      listOf(sides.ALL),
      listOf(sides.LEFT, strings.HALF_ONE()),
      listOf(sides.RIGHT, strings.HALF_TWO()),
    ],
    BETWEEN_PARTS,
  );
};

/**
 * Joins both sources of a label: the priced line knows size and crust, the line that was sent knows the ingredients.
 */
const labelOf = (priced: Labelled, sent = '') => {
  if (!isPizza(priced.menuableType)) return priced.variantName || sent;
  const [, ...contents] = sent.split(BETWEEN_PARTS);
  return joined([doughLabel(priced.size, priced.crust), ...contents], BETWEEN_PARTS);
};

const buildOfferName = (products: readonly GroupProduct[]) =>
  products
    .map(({ name, variantName, side }) => joined([name, variantName || side?.name], ' '))
    .join(BETWEEN_PRODUCTS);

/** Adds the kitchen's label to a priced line. The label of a combo lists all of its products. */
export const withLabel = (line: CartLine, sent: NewLine): CartLine => {
  if (isGiftCardLine(line)) return line;
  if (!isOfferLine(line)) return { ...line, variantName: labelOf(line, sent.variantName) };
  const before = isOfferLine(sent) ? sent.groupProducts : [];
  const groupProducts = line.groupProducts.map((product, index) => ({
    ...product,
    variantName: labelOf(product, before[index]?.variantName),
  }));
  return { ...line, groupProducts, variantName: buildOfferName(groupProducts) };
};

/** The product's version without its ingredients. */
export const shortLabel = ({ variantName = '' }: Pick<NewLine, 'variantName'>) =>
  variantName.split(BETWEEN_PARTS)[0] ?? '';
