/*
 * Lets the customer compose a pizza for one step of an offer. `PizzaMaker` starts from the stored
 * pick, or from the first pizza if there is none, and writes each new composition back to the
 * offer's state as a cart line. `PizzaStep` uses it directly for a mandatory step. For an optional
 * one it puts its own list in place of the speciality selector, and mounts the maker only while a
 * pizza is picked.
 */
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { useComposition } from '@components/PizzaCustomizer/useComposition';
import { ProductBuilder, type ProductBuilderFrame } from '@components/ProductBuilder';
import { ChoiceList } from '@components/ProductBuilder/ChoiceList';
import { SpecialitySelector } from '@components/ProductBuilder/SpecialitySelector';
import { ToppingChoices } from '@components/ProductBuilder/ToppingChoices';
import { VariantChoice } from '@components/ProductBuilder/VariantChoice';
import { isByHalvesCategory, sides } from '@constants/products';
import type { GroupProduct } from '@services/models/cart';
import { offeredPizza } from '@services/offer/menu';
import {
  choicesOf,
  type Offer,
  type OfferStep,
  pickOf,
  pickOfPizza,
  type StepChoice,
} from '@services/offer/steps';
import { hasValidIngredients } from '@services/pizza/composition';
import { buildPizzaForCart } from '@services/pizza/pizzaLine';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { addCurrentStepItem, cleanCurrentStep } from '@state/offer/build';
import { composePizza } from '@state/pizza/compose';
import { type ReactNode, useEffect, useEffectEvent } from 'react';

const { ALL } = sides;

interface Props {
  offer: Offer;
  step: OfferStep;
  frame: ProductBuilderFrame;
}

/**
 * Stands in for `composePizza` when there is no choice to compose, so that callers can handle both
 * cases alike.
 */
const nothing = async () => null;

/** Lists the pizzas from which the customer can choose in a step. */
const tilesOf = (step: OfferStep, pick?: GroupProduct) =>
  choicesOf(step, pick)
    .filter(({ product }) => !isByHalvesCategory(product.menuable.category))
    .map(choice => {
      // The first version provides the name, pictures and `delta` of the tile; the product itself
      // does so when the choice has no versions. The whole choice stays on the tile, because
      // composing needs it.
      const { delta, menuable, offerGroupId } = choice.versions[0] ?? choice.product;
      const { productId: id, name, pictures } = menuable;
      return { id, name, pictures, delta, offerGroupId, choice };
    });

/** Lets the customer design a step's pizza. `selector` is for changing to another pizza. */
const PizzaMaker = ({ offer, step, frame, selector }: Props & { selector?: ReactNode }) => {
  const dispatch = useAppDispatch();
  const menu = useAppSelector(state => state.menu.menuList);
  const pick = useAppSelector(state => state.offer.selectedOfferItems[step.id]);
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const tiles = tilesOf(step, pick);

  // Given a `line`, the pizza is composed from what the customer had before; without one, it
  // starts from the choice alone.
  const compose = (choice: StepChoice | undefined, line?: GroupProduct) =>
    choice ? composePizza(offeredPizza(menu, choice), line, offer) : nothing;
  // A stored pick takes precedence, and its line is passed on so that its changes return with it.
  // With nothing picked, the first tile is composed without a line, and the effect below then
  // stores it as the step's pick.
  const { composition, change, exchange, isExchanging, hasFailed, retry } = useComposition(() => {
    const chosen = tiles.find(({ choice }) => choice.isChosen);
    return chosen ? compose(chosen.choice, pick) : compose(tiles[0]?.choice);
  });
  // This is undefined until there is a composition, and it may be null afterwards. In both cases
  // nothing is stored, and null also keeps the step from being completed.
  const line = composition && buildPizzaForCart(composition);

  // Each change is stored, so that the price follows and the pizza remains when the customer returns.
  const keep = useEffectEvent(() => {
    if (line) dispatch(addCurrentStepItem(pickOfPizza(line, step.id)));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is kept as often as it changes
  useEffect(() => keep(), [composition]);

  if (hasFailed) return <ErrorState handleError={retry} />;
  if (!composition) return <Loader pizzaBox />;
  // Changes are paused while the cart's prices load or another pizza is being fetched in exchange.
  const lists = { composition, onChange: change, paused: isCartBusy || isExchanging };
  return (
    <ProductBuilder
      {...frame}
      isCompleted={line !== null && hasValidIngredients(composition, ALL, catalogue)}
      isLoading={isExchanging}
    >
      {selector ?? (
        <SpecialitySelector
          items={tiles}
          chosenId={composition.productId}
          side={ALL}
          onChoose={({ choice }) => exchange(compose(choice), (_, chosen) => chosen)}
        />
      )}
      <VariantChoice {...lists} />
      <ToppingChoices {...lists} side={ALL} isOffered />
    </ProductBuilder>
  );
};

/** A step of an offer in which the customer designs a pizza. In an optional step there may be none. */
export const PizzaStep = (props: Props) => {
  const { step, frame } = props;
  const dispatch = useAppDispatch();
  const pick = useAppSelector(({ offer }) => offer.selectedOfferItems[step.id]);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  // This return has to stay below the hooks, which React requires to run in the same order on each
  // render.
  if (!step.optionalStep) return <PizzaMaker {...props} />;

  // A tile is stored here as a plain pick, without a composition. `PizzaMaker` then composes it
  // and replaces it with the full line. Unticking the tile empties the step, which also unmounts
  // the maker.
  const selector = (
    <ChoiceList
      items={tilesOf(step)}
      chosenId={pick?.productMenuableId}
      optional
      paused={isCartBusy}
      onChoose={tile =>
        dispatch(tile ? addCurrentStepItem(pickOf(tile.choice.product)) : cleanCurrentStep(step.id))
      }
    />
  );
  // The key makes a different pizza mount a new maker, which composes from the new pick instead of
  // keeping the former pizza's composition. With no pick the step is completed as it is, since
  // only optional steps get this far.
  return pick ? (
    <PizzaMaker key={pick.productMenuableId} {...props} selector={selector} />
  ) : (
    <ProductBuilder {...frame} isCompleted>
      {selector}
    </ProductBuilder>
  );
};
