import { BuilderTutorial } from '@components/BuilderTutorial';
import { ErrorState } from '@components/ErrorState';
import { HalfPizzaCustomizer } from '@components/HalfPizzaCustomizer';
import { PizzaCustomizer } from '@components/PizzaCustomizer';
import { findEntryOf } from '@services/cart/availability';
import { type CartLine, isProductLine, type NewProductLine } from '@services/models/cart';
import { addFromMenu, saveToCart } from '@state/cart/fromMenu';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import type { PizzaToMake } from '@state/nav/params';
import { isOwnPizzaEntry } from '@state/pizza/compose';
import { strings } from '@translations/pizzas';

/** The pizza of the cart that is changed, and where a finished one goes. */
const useCartLine = ({ cartIndex = -1 }: PizzaToMake) => {
  const dispatch = useAppDispatch();
  const found: CartLine | undefined = useAppSelector(({ cart }) => cart.prices.items?.[cartIndex]);
  const line = found && isProductLine(found) ? found : undefined;
  const submit = (made: NewProductLine) => dispatch(line ? saveToCart(made, cartIndex) : addFromMenu(made));
  return { line, submit };
};

/** Makes a pizza on a screen of its own: one of the menu, one of the cart, or the customer's. */
export const MakeYourPizza = ({ navigation }: ScreenProps<'MakeYourPizza'>) => {
  const pizza = navigation.getParam('pizzaItem', {});
  const menu = useAppSelector(state => state.menu.menuList);
  const { line, submit } = useCartLine(pizza);
  const entry =
    (line && findEntryOf(menu, line)) ??
    menu.find(({ menuable }) => menuable.id === pizza.menuable?.id) ??
    menu.find(isOwnPizzaEntry);
  if (!entry) return <ErrorState />;
  return (
    <>
      <BuilderTutorial />
      <PizzaCustomizer
        entry={entry}
        line={line}
        buttonTitle={line ? strings.SAVE() : strings.ADD_BY_SHORT()}
        showIngredients
        onSubmit={submit}
      />
    </>
  );
};

/** Makes a pizza of two halves: its base, then one half after the other. */
export const PizzaByHalves = ({ navigation }: ScreenProps<'PizzaBase'>) => {
  const { line, submit } = useCartLine(navigation.getParam('pizzaItem', {}));
  return (
    <>
      <BuilderTutorial />
      <HalfPizzaCustomizer line={line} onSubmit={submit} />
    </>
  );
};
