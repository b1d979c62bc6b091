import { crustsArray, sizesArray } from '@constants/products';
import {
  type Composition,
  changeCrust,
  changeSize,
  crustsOf,
  getSelectedVariant,
  sizesOf,
} from '@services/pizza/composition';
import { getCrust, getSize } from '@translations/names';

/** A size or a crust of a pizza. */
export interface VariantOption {
  /** The option's index. */
  id: number;
  option: string;
  name: string;
  /** The difference from the cheapest option. */
  delta: number;
  /** The pizza's price in this size, if it is sold outside an offer. */
  price?: number;
  isChosen: boolean;
  choose: (before: Composition) => Composition;
}

const inOrder = (
  values: readonly string[],
  order: readonly string[],
  tell: (value: string) => Omit<VariantOption, 'id' | 'option'>,
): VariantOption[] =>
  order.flatMap((option, id) => (values.includes(option) ? [{ id, option, ...tell(option) }] : []));

const cheapestIn = ({ variants }: Composition, size: string | null) =>
  variants.find(variant => variant.size === size);

const sizeOptions = (composition: Composition, asksForCrust: boolean) =>
  inOrder(sizesOf(composition), sizesArray, size => ({
    name: getSize(size) ?? size,
    delta: cheapestIn(composition, size)?.delta ?? 0,
    price: cheapestIn(composition, size)?.price,
    isChosen: size === composition.size,
    choose: before => changeSize(before, size, asksForCrust),
  }));

/** Lists the crusts for the selected size. */
const crustOptions = (composition: Composition) => {
  const { size } = composition;
  const lowest = cheapestIn(composition, size)?.delta ?? 0;
  return inOrder(crustsOf(composition, size), crustsArray, crust => ({
    name: getCrust(crust) ?? crust,
    delta: (getSelectedVariant(composition, size, crust)?.delta ?? 0) - lowest,
    isChosen: crust === composition.crust,
    choose: before => changeCrust(before, crust),
  }));
};

/**
 * Lists a pizza's sizes and crusts with their surcharges. With `asksForCrust`, the customer must choose a crust after
 * each change of the size; otherwise the cheapest is selected.
 */
export const getPizzaVariantsWithDelta = (composition: Composition, asksForCrust: boolean) => ({
  sizes: sizeOptions(composition, asksForCrust),
  crusts: crustOptions(composition),
});
