import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { IngredientCounter } from '@components/PizzaCustomizer/IngredientCounter';
import { ToppingLists } from '@components/PizzaCustomizer/ToppingLists';
import { useComposition } from '@components/PizzaCustomizer/useComposition';
import { VariantLists } from '@components/PizzaCustomizer/VariantLists';
import { ProductSheet } from '@components/ProductSheet';
import { StepSlide } from '@components/StepSlide';
import { useFocusOnChange } from '@components/useFocusOnChange';
import { useIsLow } from '@components/useIsLow';
import { type Side, sides } from '@constants/products';
import type { NewProductLine, ProductLine } from '@services/models/cart';
import type { Composition } from '@services/pizza/composition';
import { useAppSelector } from '@state/hooks';
import { composeHalves } from '@state/pizza/compose';
import { shadow } from '@theme/shadows';
import { strings as home } from '@translations/home';
import { strings } from '@translations/pizzas';
import { isLastItem } from '@utils/lists';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { HalfSpecialtySelector } from './HalfSpecialtySelector';
import { HalvesStepIndicator } from './HalvesStepIndicator';
import { useHalfPizza } from './useHalfPizza';

interface Props {
  /** The cart line that is changed. */
  line?: ProductLine;
  onSubmit: (line: NewProductLine) => unknown;
}

/** The part that each step designs: the base, then each half. */
const CUSTOM_PIZZA_STEPS: readonly Side[] = [sides.ALL, sides.LEFT, sides.RIGHT];
const sideOf = (step: number) => CUSTOM_PIZZA_STEPS[step] ?? sides.ALL;

/** Lets a customer design a pizza in halves, in three steps. */
export const HalfPizzaCustomizer = ({ line, onSubmit }: Props) => {
  const held = useComposition(() => composeHalves(line));
  const { change, isExchanging, hasFailed, retry } = held;
  const isLow = useIsLow();
  const [step, setStep] = useState(0);
  const indicator = useFocusOnChange<View>(step);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const side = sideOf(step);
  const isLast = isLastItem(CUSTOM_PIZZA_STEPS, step);
  const pizza = useHalfPizza(held, side, line?.quantity);
  const { composition, price, isCompleted } = pizza;

  const goOn = () => {
    if (price.hasFailed) return price.retry();
    if (isLast) return pizza.line && onSubmit(pizza.line);
    pizza.settleHalves();
    return setStep(step + 1);
  };

  const choicesOf = (made: Composition, part: Side) =>
    part === sides.ALL ? (
      <>
        <VariantLists composition={made} onChange={change} />
        <ToppingLists composition={made} side={part} onChange={change} kind="serving" />
      </>
    ) : (
      <>
        <HalfSpecialtySelector composition={made} half={part} onChoose={pizza.choosePizza} />
        <ToppingLists composition={made} side={part} onChange={change} kind="ingredients" />
      </>
    );

  const headerOf = (made: Composition, position: number) => (
    <View style={[styles.header, !isLow && styles.pinned]}>
      <IngredientCounter composition={made} />
      <HalvesStepIndicator
        ref={position === step ? indicator : undefined}
        position={position}
        isCompleted={isCompleted}
      />
    </View>
  );

  const content = () => {
    if (hasFailed) return <ErrorState handleError={retry} />;
    if (!composition || isExchanging) return <Loader pizzaBox />;
    return (
      <>
        {!isLow && headerOf(composition, step)}
        <StepSlide position={step}>
          {position => (
            <ScrollView contentContainerStyle={styles.scrolled}>
              {isLow && headerOf(composition, position)}
              {choicesOf(composition, sideOf(position))}
            </ScrollView>
          )}
        </StepSlide>
      </>
    );
  };

  const label = isLast ? strings.ADD_TO_CART() : strings.NEXT_STEP();
  return (
    <ProductSheet
      title={price.hasFailed ? home.TRY_AGAIN() : label}
      price={price.amount}
      isBusy={price.isLate || (isLast && isCartBusy)}
      disabled={!price.hasFailed && (!isCompleted || isExchanging)}
      onPress={goOn}
      quantity={line?.quantity}
    >
      {content()}
    </ProductSheet>
  );
};

const styles = StyleSheet.create({
  header: { gap: 12, paddingBottom: 8 },
  pinned: {
    paddingHorizontal: 16,
    ...shadow({ y: 2, opacity: 0.1, radius: 3, elevation: 3 }),
  },
  scrolled: { paddingHorizontal: 16, paddingBottom: 24 },
});
