import { type GroupProduct, isProductLine, type NewLine, type NewProductLine } from '../models/cart';
import { hasBenefit, removingOne } from './lineList';
import { type Made, sameComposition, sameThing } from './sameLine';

type Wanted = Made & Pick<GroupProduct, 'offerGroupId'>;

/** An offer would ask the full price again for what was had for points or at a rule's price. */
const isPaidInFull = (line: NewLine): line is NewProductLine =>
  isProductLine(line) && !line.withLoyalty && !hasBenefit(line);

/**
 * Takes one of each product out of the cart, for the steps of an offer; null where one is missing. Of several lines of a
 * product it is the first that is the same, or else the first.
 */
export const takeOut = (
  products: readonly Wanted[],
  lines: readonly NewLine[],
  isSame: (line: Made, product: Made) => boolean = sameComposition,
) => {
  const taken: NewProductLine[] = [];
  const groupProducts: GroupProduct[] = [];
  let rest = lines;
  for (const product of products) {
    const candidates = rest.filter(isPaidInFull).filter(line => sameThing(line, product));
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
