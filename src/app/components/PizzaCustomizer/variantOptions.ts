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

/** A size or a crust in which a pizza is sold. */
export interface VariantOption {
  /** Its place among all there are. */
  id: number;
  option: string;
  name: string;
  /** How much dearer it is than the cheapest one. */
  delta: number;
  /** What the pizza costs in this size, where it is bought on its own. */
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

/** Those that go with the chosen size. */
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
 * The sizes and crusts in which a pizza is sold, with what each adds to the price. Another size may ask for its crust, or
 * take the cheapest.
 */
export const getPizzaVariantsWithDelta = (composition: Composition, asksForCrust: boolean) => ({
  sizes: sizeOptions(composition, asksForCrust),
  crusts: crustOptions(composition),
});
