/*
 * Shows a step's products as one list and, if some of them require a sauce, the sauces as a second
 * list. The selection isn't kept here: it is read from the offer's state under the step's id, and
 * each choice is dispatched back there, so both lists follow the store. The step counts as
 * completed once a product is chosen together with any sauce it needs, or at once if the step is
 * optional and empty.
 */
import { ProductBuilder, type ProductBuilderFrame } from '@components/ProductBuilder';
import { ChoiceList } from '@components/ProductBuilder/ChoiceList';
import { mayBuyAlcohol } from '@components/productSheets';
import { asSide, getSauces, isAlcoholicDrink, requiresSauce, saucesFor } from '@services/offer/menu';
import {
  chosenProduct,
  getProductName,
  type OfferProduct,
  type OfferStep,
  pickOf,
} from '@services/offer/steps';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { addCurrentStepItem, cleanCurrentStep } from '@state/offer/build';
import { strings } from '@translations/pizzas';
import { useEffect, useEffectEvent } from 'react';

interface Props {
  step: OfferStep;
  frame: ProductBuilderFrame;
}

/** A step of an offer whose products can't be customised, apart from a sauce. */
export const OtherStep = ({ step, frame }: Props) => {
  const dispatch = useAppDispatch();
  const pick = useAppSelector(({ offer }) => offer.selectedOfferItems[step.id]);
  const menu = useAppSelector(state => state.menu.menuList);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const products = step.productOfferGroups;
  const sauces = getSauces(menu);
  const chosen = chosenProduct(step, pick);
  // This depends on the sauces found in the menu, not just on the product: if there are none for
  // it, the step can be completed without one.
  const needsSauce = chosen !== undefined && saucesFor(menu, chosen).length > 0;

  const chooseFirst = useEffectEvent(() => {
    const [first] = products;
    // The first product is selected automatically, unless it costs extra or contains alcohol.
    if (chosen || !first || step.optionalStep || isAlcoholicDrink(menu, first)) return;
    // The first sauce comes along with the product, so that a mandatory step starts out completed.
    // Without any sauce, `sauce` is undefined and the product is picked alone.
    const [sauce] = saucesFor(menu, first);
    dispatch(addCurrentStepItem(pickOf(first, sauce && asSide(sauce))));
  });
  useEffect(() => chooseFirst(), []);

  // Choosing nothing empties the step. An alcoholic drink is stored only if `mayBuyAlcohol`
  // agrees; otherwise the earlier pick stays. A sauce that was already picked is carried over to
  // another product that requires one, and dropped for a product that doesn't.
  const choose = (product: OfferProduct | undefined) => {
    if (!product) return dispatch(cleanCurrentStep(step.id));
    if (isAlcoholicDrink(menu, product) && !dispatch(mayBuyAlcohol())) return undefined;
    return dispatch(addCurrentStepItem(pickOf(product, requiresSauce(product) ? pick?.side : undefined)));
  };

  return (
    <ProductBuilder
      {...frame}
      isCompleted={chosen ? !needsSauce || pick?.side !== undefined : step.optionalStep}
    >
      <ChoiceList
        items={products.map(product => ({
          id: product.id,
          name: getProductName(product),
          delta: product.delta,
          offerGroupId: step.id,
          pictures: product.menuable.pictures,
          product,
        }))}
        chosenId={chosen?.id}
        optional={step.optionalStep}
        paused={isCartBusy}
        onChoose={item => choose(item?.product)}
      />
      {sauces.length > 0 && products.some(requiresSauce) && (
        <ChoiceList
          title={strings.SAUCE()}
          items={sauces.map(sauce => ({ id: sauce.menuableId, name: sauce.menuable.name, sauce }))}
          chosenId={needsSauce ? pick?.side?.menuableId : undefined}
          disabled={!needsSauce}
          paused={isCartBusy || !needsSauce}
          onChoose={item =>
            chosen && item && dispatch(addCurrentStepItem(pickOf(chosen, asSide(item.sauce))))
          }
        />
      )}
    </ProductBuilder>
  );
};
