import { type GroupProduct, isProductLine, type NewLine, type NewProductLine } from '../models/cart';
import { hasBenefit, removingOne } from './lineList';
import { type ConfiguredProduct, hasSameChoices, isSameProduct } from './sameLine';

type Wanted = ConfiguredProduct & Pick<GroupProduct, 'offerGroupId'>;

/**
 * Whether a line may become part of an offer. Products bought with points or at a promotional price may not: the offer
 * would charge their full price again.
 */
const isPaidInFull = (line: NewLine): line is NewProductLine =>
  isProductLine(line) && !line.withLoyalty && !hasBenefit(line);

/**
 * Takes one unit of each wanted product out of the cart, to fill the steps of an offer. Returns null if one is missing.
 * It prefers a line with equal choices, and takes the first line of that product otherwise.
 */
export const takeOut = (
  products: readonly Wanted[],
  lines: readonly NewLine[],
  isSame: (line: ConfiguredProduct, product: ConfiguredProduct) => boolean = hasSameChoices,
) => {
  const taken: NewProductLine[] = [];
  const groupProducts: GroupProduct[] = [];
  let rest = lines;
  for (const product of products) {
    const candidates = rest.filter(isPaidInFull).filter(line => isSameProduct(line, product));
    const line = candidates.find(each => isSame(each, product)) ?? candidates[0];
    if (!line) return null;
    rest = removingOne(line)(rest);
    taken.push({ ...line, quantity: 1 });
    const { menuableId, menuableType, name, variantName, ingredients, halves, side } = line;
    const { offerGroupId } = product;
    groupProducts.push({
      ...{ offerGroupId, menuableId, menuableType, name, variantName },
      ...{ ingredients, halves, side },
    });
  }
  return { taken, groupProducts, rest };
};
