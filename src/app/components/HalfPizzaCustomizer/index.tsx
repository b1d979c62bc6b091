import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { IngredientLimits } from '@components/PizzaCustomizer/IngredientLimits';
import { SheetFooter } from '@components/PizzaCustomizer/SheetFooter';
import { ToppingLists } from '@components/PizzaCustomizer/ToppingLists';
import { useComposition } from '@components/PizzaCustomizer/useComposition';
import { VariantLists } from '@components/PizzaCustomizer/VariantLists';
import { priceAlone, useLinePrice } from '@components/useLinePrice';
import { type Side, sides } from '@constants/products';
import type { NewProductLine, ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import {
  changeHalf,
  isSideComplete,
  withPlainOptions,
  withSoldHalves,
  withVersion,
} from '@services/pizza/composition';
import { pizzaLine } from '@services/pizza/pizzaLine';
import { useAppSelector } from '@state/hooks';
import { composeHalf, composeHalves } from '@state/pizza/compose';
import { colors } from '@theme/colors';
import { strings as home } from '@translations/home';
import { strings } from '@translations/pizzas';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SpecialtySelector } from './SpecialtySelector';
import { StepIndicator } from './StepIndicator';

interface Props {
  /** The line of the cart that is changed. */
  line?: ProductLine;
  onSubmit: (line: NewProductLine) => unknown;
}

/** What is made in each step: the base, then one half after the other. */
const STEPS: readonly Side[] = [sides.ALL, sides.LEFT, sides.RIGHT];

/** Lets a customer make a pizza of two halves, in three steps. */
export const HalfPizzaCustomizer = ({ line, onSubmit }: Props) => {
  const {
    composition: made,
    change,
    exchange,
    isExchanging,
    hasFailed,
    retry,
  } = useComposition(() => composeHalves(line));
  const [step, setStep] = useState(0);
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const composition = made && withSoldHalves(made, catalogue);
  const newLine = composition && pizzaLine(composition, line?.quantity);
  const price = useLinePrice(composition && pizzaLine(withVersion(composition)), priceAlone);
  const side = STEPS[step] ?? sides.ALL;
  const isLast = step === STEPS.length - 1;
  const isCompleted =
    composition !== null &&
    composition.size !== null &&
    composition.crust !== null &&
    (side === sides.ALL || (newLine !== null && isSideComplete(composition, side, catalogue)));

  const choosePizza = (pizza: MenuEntry) =>
    side !== sides.ALL &&
    exchange(composeHalf(pizza), (before, half) =>
      withPlainOptions(changeHalf(before, side, half), catalogue),
    );

  const goOn = () => {
    if (price.hasFailed) return price.retry();
    if (isLast) return newLine && onSubmit(newLine);
    // From here on size and crust stay, and with them the halves that are sold in them.
    change(before => withSoldHalves(before, catalogue));
    return setStep(step + 1);
  };

  const content = () => {
    if (hasFailed) return <ErrorState handleError={retry} />;
    if (!composition || isExchanging) return <Loader pizzaBox />;
    return (
      <ScrollView key={side} contentContainerStyle={styles.scrolled}>
        <IngredientLimits {...composition} />
        <StepIndicator position={step} isCompleted={isCompleted} />
        {side === sides.ALL ? (
          <>
            <VariantLists composition={composition} onChange={change} />
            <ToppingLists composition={composition} side={side} onChange={change} kind="serving" />
          </>
        ) : (
          <>
            <SpecialtySelector composition={composition} half={side} onChoose={choosePizza} />
            <ToppingLists composition={composition} side={side} onChange={change} kind="ingredients" />
          </>
        )}
      </ScrollView>
    );
  };

  const label = isLast ? strings.ADD_TO_CART() : strings.NEXT_STEP();
  return (
    <View style={styles.sheet}>
      <View style={styles.content}>{content()}</View>
      <SheetFooter
        title={price.hasFailed ? home.TRY_AGAIN() : label}
        price={price.amount}
        isPriceLoading={price.isLoading}
        disabled={!price.hasFailed && (!isCompleted || isExchanging || (isLast && isCartBusy))}
        onPress={goOn}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.white },
  content: { flex: 1 },
  scrolled: { paddingHorizontal: 16, paddingBottom: 24 },
});
