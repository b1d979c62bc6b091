import { pictures as drawings } from '@assets';
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { useComposition } from '@components/PizzaCustomizer/useComposition';
import { ProductBuilder } from '@components/ProductBuilder';
import { ToppingChoices } from '@components/ProductBuilder/ToppingChoices';
import { VariantChoice } from '@components/ProductBuilder/VariantChoice';
import { priceAlone, useLinePrice } from '@components/useLinePrice';
import { imageCategories, pizzaCategories, sides } from '@constants/products';
import { findMenuEntryForLine } from '@services/cart/availability';
import type { ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import { hasValidIngredients, withVersion } from '@services/pizza/composition';
import { getBasePizzaByCategory } from '@services/pizza/menuPizzas';
import { buildPizzaForCart } from '@services/pizza/pizzaLine';
import { hasHalves } from '@services/pizza/portions';
import { addItemToCart } from '@state/cart/fromMenu';
import { replacePizzaFromCart } from '@state/cart/returnToCart';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { composePizza } from '@state/pizza/compose';
import { strings } from '@translations/pizzas';
import { PizzaBase } from './PizzaByHalves';

const { ALL } = sides;

interface Props {
  entry: MenuEntry;
  /** Whether the customer starts without any choices. */
  isNew: boolean;
  line?: ProductLine;
}

const Builder = ({ entry, isNew, line }: Props) => {
  const dispatch = useAppDispatch();
  const { composition, change, hasFailed, retry } = useComposition(() => composePizza(entry, line));
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const made = composition && buildPizzaForCart(composition, line?.quantity);
  const submit = () => made && dispatch(line ? replacePizzaFromCart(line, made) : addItemToCart(made));
  const price = useLinePrice(composition && buildPizzaForCart(withVersion(composition)), priceAlone);

  if (hasFailed) return <ErrorState handleError={retry} />;
  if (!composition) return <Loader pizzaBox />;
  const pictures = isNew ? undefined : entry.menuable.pictures;
  const lists = { composition, onChange: change, paused: isCartBusy || price.isLoading };
  return (
    <ProductBuilder
      pictures={pictures}
      editable={pictures?.some(({ category }) => category === imageCategories.PIZZA_EDIT)}
      backgroundImage={isNew ? drawings.edit_your_own_pizza : drawings.make_your_own_pizza}
      buttonLabel={line ? strings.MODIFY() : strings.ADD_BY_SHORT()}
      price={price}
      quantity={line?.quantity}
      isCompleted={made !== null && hasValidIngredients(composition, ALL, catalogue)}
      onPress={submit}
    >
      <VariantChoice {...lists} />
      <ToppingChoices {...lists} side={ALL} hasHalves={hasHalves(composition)} />
    </ProductBuilder>
  );
};

/** The screen for designing a whole pizza: one of the menu, one of the cart, or a new one. */
export const MakeYourPizza = ({ navigation }: ScreenProps<'MakeYourPizza'>) => {
  const item = navigation.getParam('pizzaItem');
  const menu = useAppSelector(state => state.menu.menuList);
  const line = item?.line;
  if (line?.halves) return <PizzaBase navigation={navigation} />;
  const chosen =
    (line && findMenuEntryForLine(menu, line)) ??
    menu.find(({ menuable }) => menuable.id === item?.menuable?.id);
  const entry = chosen ?? getBasePizzaByCategory(menu, pizzaCategories.MAKE_YOUR_PIZZA);
  if (!entry) return <ErrorState />;
  return <Builder entry={entry} isNew={!chosen} line={line} />;
};
