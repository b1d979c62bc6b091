import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { useComposition } from '@components/PizzaCustomizer/useComposition';
import { ProductBuilder, type ProductBuilderFrame } from '@components/ProductBuilder';
import { SpecialitySelector } from '@components/ProductBuilder/SpecialitySelector';
import { ToppingChoices } from '@components/ProductBuilder/ToppingChoices';
import { VariantChoice } from '@components/ProductBuilder/VariantChoice';
import { isByHalvesCategory, sides } from '@constants/products';
import type { GroupProduct } from '@services/models/cart';
import { offeredPizza } from '@services/offer/menu';
import { choicesOf, type Offer, type OfferStep, pickOfPizza, type StepChoice } from '@services/offer/steps';
import { hasValidIngredients } from '@services/pizza/composition';
import { buildPizzaForCart } from '@services/pizza/pizzaLine';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { addCurrentStepItem } from '@state/offer/build';
import { composePizza } from '@state/pizza/compose';
import { useEffect, useEffectEvent } from 'react';

const { ALL } = sides;

interface Props {
  offer: Offer;
  step: OfferStep;
  frame: ProductBuilderFrame;
}

const nothing = async () => null;

/** A step in which the customer makes one of its pizzas. */
export const PizzaStep = ({ offer, step, frame }: Props) => {
  const dispatch = useAppDispatch();
  const menu = useAppSelector(state => state.menu.menuList);
  const pick = useAppSelector(state => state.offer.selectedOfferItems[step.id]);
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const pizzas = choicesOf(step, pick).filter(
    ({ product }) => !isByHalvesCategory(product.menuable.category),
  );

  const compose = (choice: StepChoice | undefined, line?: GroupProduct) => {
    const entry = choice && offeredPizza(menu, choice);
    return entry ? composePizza(entry, line, offer) : nothing;
  };
  const { composition, change, exchange, isExchanging, hasFailed, retry } = useComposition(() => {
    const chosen = pizzas.find(({ isChosen }) => isChosen);
    return chosen ? compose(chosen, pick) : compose(pizzas[0]);
  });
  const line = composition && buildPizzaForCart(composition);

  // The price follows each change, and who comes back to the step finds the pizza as it was left.
  const keep = useEffectEvent(() => {
    if (line) dispatch(addCurrentStepItem(pickOfPizza(line, step.id)));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is kept as often as it changes
  useEffect(() => keep(), [composition]);

  if (hasFailed) return <ErrorState handleError={retry} />;
  if (!composition) return <Loader pizzaBox />;
  const lists = { composition, onChange: change, paused: isCartBusy || isExchanging };
  return (
    <ProductBuilder
      {...frame}
      isCompleted={line !== null && hasValidIngredients(composition, ALL, catalogue)}
      isLoading={isExchanging}
    >
      <SpecialitySelector
        items={pizzas.map(choice => {
          const { delta, menuable } = choice.versions[0] ?? choice.product;
          return { id: menuable.productId, name: menuable.name, delta, choice };
        })}
        chosenId={composition.productId}
        side={ALL}
        onChoose={({ choice }) => exchange(compose(choice), (_, chosen) => chosen)}
      />
      <VariantChoice {...lists} />
      <ToppingChoices {...lists} side={ALL} isOffered />
    </ProductBuilder>
  );
};
