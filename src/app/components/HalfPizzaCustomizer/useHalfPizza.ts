import type { useComposition } from '@components/PizzaCustomizer/useComposition';
import { priceAlone, useLinePrice } from '@components/useLinePrice';
import { type Side, sides } from '@constants/products';
import type { MenuEntry } from '@services/models/menu';
import {
  changeHalf,
  hasValidIngredients,
  withPlainOptions,
  withSoldHalves,
  withVersion,
} from '@services/pizza/composition';
import { buildPizzaForCart } from '@services/pizza/pizzaLine';
import { useAppSelector } from '@state/hooks';
import { composeHalf } from '@state/pizza/compose';

type Held = Pick<ReturnType<typeof useComposition>, 'composition' | 'change' | 'exchange'>;

/** Returns the price of a pizza in halves, and whether the current step is complete. */
export const useHalfPizza = (held: Held, side: Side, quantity?: number) => {
  const { change, exchange } = held;
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const composition = held.composition && withSoldHalves(held.composition, catalogue);
  const line = composition && buildPizzaForCart(composition, quantity);
  const price = useLinePrice(composition && buildPizzaForCart(withVersion(composition)), priceAlone);
  const isCompleted =
    composition !== null &&
    composition.size !== null &&
    composition.crust !== null &&
    (side === sides.ALL || (line !== null && hasValidIngredients(composition, side, catalogue)));

  const choosePizza = (pizza: MenuEntry) =>
    side !== sides.ALL &&
    exchange(composeHalf(pizza), (before, half) =>
      withPlainOptions(changeHalf(before, side, half), catalogue),
    );

  /** Size and crust are final after this step, so halves that aren't sold in them are replaced. */
  const settleHalves = () => change(before => withSoldHalves(before, catalogue));

  return { composition, line, price, isCompleted, choosePizza, settleHalves };
};
