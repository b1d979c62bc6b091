/*
 * Shows the sheet in which a pizza is loaded, changed and priced, and hands the result to onSubmit
 * as a cart line. useComposition holds the pizza, and the choices below it send their changes back
 * through `change`. Every render derives two lines from the composition: one to submit, and one to
 * price. The quantity is kept separately and enters only the line to submit.
 */
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { ProductSheet } from '@components/ProductSheet';
import { type Pricing, priceAlone, useLinePrice } from '@components/useLinePrice';
import { isMakeYourPizzaCategory, sides } from '@constants/products';
import type { NewProductLine, ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import type { Offer } from '@services/offer/steps';
import { hasValidIngredients, withVersion } from '@services/pizza/composition';
import { buildPizzaForCart } from '@services/pizza/pizzaLine';
import { useAppSelector } from '@state/hooks';
import { composePizza } from '@state/pizza/compose';
import { strings as home } from '@translations/home';
import { useState } from 'react';
import { MenuPizza } from './MenuPizza';
import { OwnPizza } from './OwnPizza';
import { useComposition } from './useComposition';

interface Props {
  entry: MenuEntry;
  /** The cart line that is changed. */
  line?: ProductLine;
  /** The offer for which the pizza is chosen. */
  offer?: Offer;
  buttonTitle: string;
  /** The initial quantity. */
  quantity?: number;
  /** Whether the customer can change the quantity. */
  hasQuantity?: boolean;
  showPrices?: boolean;
  /** Whether the ingredients are visible from the start. */
  showIngredients?: boolean;
  /**
   * How the line is priced; priceAlone is used if this is absent.
   */
  pricing?: Pricing;
  onSubmit: (line: NewProductLine) => unknown;
}

const { ALL } = sides;

/** Lets a customer choose a pizza's size, crust and toppings. */
export const PizzaCustomizer = (props: Props) => {
  const { entry, line, offer, hasQuantity = false } = props;
  const isOwn = isMakeYourPizzaCategory(entry.menuable.category);
  // useComposition keeps the function of the first render, so a new entry, line or offer needs a
  // newly mounted sheet.
  const { composition, change, hasFailed, retry } = useComposition(() => composePizza(entry, line, offer));
  // An explicit quantity wins over that of the cart line; with neither it is 1.
  const [quantity, setQuantity] = useState(props.quantity ?? line?.quantity ?? 1);
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const newLine = composition && buildPizzaForCart(composition, quantity);
  // The price is asked for the result of withVersion, and not for the bare composition, so it can
  // appear before a crust is chosen.
  const price = useLinePrice(
    composition && buildPizzaForCart(withVersion(composition)),
    props.pricing ?? priceAlone,
  );
  const isReady = newLine && composition && hasValidIngredients(composition, ALL, catalogue);

  const submit = () => {
    // After a failed price the same button tries again. This must come before submitting, and
    // `disabled` below lets the press through even if the pizza is incomplete.
    if (price.hasFailed) return price.retry();
    return newLine && props.onSubmit(newLine);
  };

  const content = () => {
    // A failed load also leaves the composition null, so the failure has to be checked first, or
    // the loader would stay.
    if (hasFailed) return <ErrorState handleError={retry} />;
    if (!composition) return <Loader pizzaBox />;
    const choices = { entry, composition, onChange: change, showPrices: props.showPrices };
    return isOwn ? (
      <OwnPizza {...choices} />
    ) : (
      <MenuPizza {...choices} showIngredients={props.showIngredients} />
    );
  };

  return (
    <ProductSheet
      title={price.hasFailed ? home.TRY_AGAIN() : props.buttonTitle}
      price={price.amount}
      isBusy={price.isLate || isCartBusy}
      disabled={!price.hasFailed && !isReady}
      onPress={submit}
      quantity={quantity}
      onChangeQuantity={hasQuantity ? setQuantity : undefined}
    >
      {content()}
    </ProductSheet>
  );
};
