/*
 * Builds a pizza from two halves over three screens, which all render the same step component with
 * a different side. The pizza in progress lives in the Redux store, so a screen picks up what the
 * one before it left there, while the cart line being edited travels along as a navigation
 * parameter. The base and left screens hand the step a way on to the next screen; the right one
 * hands it none, so its button puts the result in the cart.
 */
import { pictures } from '@assets';
import { ErrorState } from '@components/ErrorState';
import { useHalfPizza } from '@components/HalfPizzaCustomizer/useHalfPizza';
import { Loader } from '@components/Loader';
import { useComposition } from '@components/PizzaCustomizer/useComposition';
import { ProductBuilder } from '@components/ProductBuilder';
import { SpecialitySelector } from '@components/ProductBuilder/SpecialitySelector';
import { ToppingChoices } from '@components/ProductBuilder/ToppingChoices';
import { VariantChoice } from '@components/ProductBuilder/VariantChoice';
import { type Side, sides } from '@constants/products';
import type { ProductLine } from '@services/models/cart';
import type { Composition } from '@services/pizza/composition';
import { getSpecialities } from '@services/pizza/menuPizzas';
import { addItemToCart } from '@state/cart/fromMenu';
import { replacePizzaFromCart } from '@state/cart/returnToCart';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { composeHalves } from '@state/pizza/compose';
import { pizzaSlice } from '@state/pizza/slice';
import { strings as app } from '@translations/app';
import { useCallback } from 'react';

const { ALL, LEFT, RIGHT } = sides;
const { SET_COMPOSITION } = pizzaSlice.actions;

/** Returns the pizza that the three screens for halves share. */
const useSharedPizza = (isBegun: boolean) => {
  const dispatch = useAppDispatch();
  const composition = useAppSelector(({ pizza }) => pizza.composition);
  // The change runs inside a thunk, so it gets the composition as it stands at dispatch and not
  // the one of the last render. Two changes in a row therefore build on each other, and the
  // callback keeps its identity while the pizza changes.
  const setComposition = useCallback(
    (change: (before: Composition | null) => Composition | null) =>
      dispatch((_, getState) => {
        dispatch(SET_COMPOSITION(change(getState().pizza.composition)));
      }),
    [dispatch],
  );
  return { composition, setComposition, isBegun };
};

/**
 * Positions count from zero in the order in which the screens open. A side added here also needs a
 * screen that renders it.
 */
const STEPS = {
  [ALL]: { position: 0, backgroundImage: pictures.pizza_by_halves_base },
  [LEFT]: { position: 1, backgroundImage: pictures.pizza_by_halves_left_half },
  [RIGHT]: { position: 2, backgroundImage: pictures.pizza_by_halves_right_half },
};

interface Props {
  /** The part that this screen designs: the base, or one of the halves. */
  side: Side;
  /** The cart line that is changed. */
  line?: ProductLine;
  /** Opens the next screen; absent on the last one. */
  onNext?: () => void;
}

const HalvesStep = ({ side, line, onNext }: Props) => {
  const dispatch = useAppDispatch();
  // The line is passed on if it has halves; for a new pizza the argument is undefined. The flag is
  // false on the base and true on both halves, which tells the start of a pizza from its
  // continuation.
  const held = useComposition(() => composeHalves(line?.halves && line), useSharedPizza(side !== ALL));
  const menu = useAppSelector(state => state.menu.menuList);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const { position, backgroundImage } = STEPS[side];
  const pizza = useHalfPizza(held, side, line?.quantity);
  const { composition, price } = pizza;

  // These returns must stay below the hooks, which have to run in the same order on each render.
  // Failure is tested first, so that a failed load without a composition offers a retry instead of
  // an endless loader.
  if (held.hasFailed) return <ErrorState handleError={held.retry} />;
  if (!composition) return <Loader pizzaBox />;

  // With a next screen, the halves are settled in the store before navigating, because that screen
  // reads the same composition. On the last screen the finished line replaces the edited one or is
  // added as new; while there is no finished line, nothing is dispatched.
  const goOn = () => {
    if (onNext) {
      pizza.settleHalves();
      return onNext();
    }
    const made = pizza.line;
    return made && dispatch(line ? replacePizzaFromCart(line, made) : addItemToCart(made));
  };

  // Both choice lists get these props. They pause while the cart is being priced, this pizza's
  // price is loading or the composition is being exchanged.
  const lists = {
    composition,
    onChange: held.change,
    paused: isCartBusy || price.isLoading || held.isExchanging,
  };
  return (
    <ProductBuilder
      steps={{ position }}
      backgroundImage={backgroundImage}
      isLow
      buttonLabel={onNext ? app.NEXT() : line ? app.EDIT() : app.FINISH()}
      price={price}
      quantity={line?.quantity}
      isCompleted={pizza.isCompleted}
      isLoading={held.isExchanging}
      onPress={goOn}
    >
      {side === ALL ? (
        <VariantChoice {...lists} />
      ) : (
        <>
          <SpecialitySelector
            items={getSpecialities(menu, composition).map(entry => ({
              id: entry.menuable.id,
              name: entry.menuable.name,
              entry,
            }))}
            chosenId={composition.halves?.[side].productId}
            side={side}
            onChoose={({ entry }) => pizza.choosePizza(entry)}
          />
          <ToppingChoices {...lists} side={side} />
        </>
      )}
    </ProductBuilder>
  );
};

/** The first of three screens for a pizza in halves. It asks for size and crust. */
export const PizzaBase = ({ navigation }: ScreenProps<'PizzaBase'>) => {
  // The line arrives here inside pizzaItem but is handed on as a plain line parameter, which is
  // the name the two later screens read.
  const line = navigation.getParam('pizzaItem')?.line;
  return <HalvesStep side={ALL} line={line} onNext={() => navigation.navigate('PizzaLeftHalf', { line })} />;
};

export const PizzaLeftHalf = ({ navigation }: ScreenProps<'PizzaLeftHalf'>) => {
  const line = navigation.getParam('line');
  return (
    <HalvesStep side={LEFT} line={line} onNext={() => navigation.navigate('PizzaRightHalf', { line })} />
  );
};

export const PizzaRightHalf = ({ navigation }: ScreenProps<'PizzaRightHalf'>) => (
  <HalvesStep side={RIGHT} line={navigation.getParam('line')} />
);
