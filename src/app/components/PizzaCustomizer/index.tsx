import { DesignSystemButton } from '@components/DesignSystemButton';
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { ProductImageHeader } from '@components/ProductImageHeader';
import { type Pricing, priceAlone, useLinePrice } from '@components/useLinePrice';
import { ingredientCategories } from '@constants/pizzas';
import { imageCategories, isMakeYourPizzaCategory, sides } from '@constants/products';
import type { NewProductLine, ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import { type Composition, countIngredients, isSideComplete, variantOf } from '@services/pizza/composition';
import { pizzaLine } from '@services/pizza/pizzaLine';
import type { Thunk } from '@state/core/actions';
import { useAppSelector } from '@state/hooks';
import { composePizza } from '@state/pizza/compose';
import { colors } from '@theme/colors';
import { strings as home } from '@translations/home';
import { strings } from '@translations/pizzas';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IngredientCounter } from './IngredientCounter';
import { SheetFooter } from './SheetFooter';
import { ToppingLists } from './ToppingLists';
import { useComposition } from './useComposition';
import { VariantLists } from './VariantLists';

interface Props {
  entry: MenuEntry;
  /** The line of the cart that is changed. */
  line?: ProductLine;
  /** Where the pizza comes from, if it isn't the menu. */
  compose?: () => Thunk<Promise<Composition | null>>;
  buttonTitle: string;
  /** Lets the customer have several. */
  hasQuantity?: boolean;
  showPrices?: boolean;
  /** The ingredients are in sight from the start. */
  showIngredients?: boolean;
  /** Of a combo, which may fix what is on its pizza. */
  isAllowed?: (category: string) => boolean;
  pricing?: Pricing;
  onSubmit: (line: NewProductLine) => unknown;
}

const { ALL } = sides;

/** Lets a customer choose the size and the crust of a pizza, and what is on it. */
export const PizzaCustomizer = (props: Props) => {
  const { entry, line, compose = () => composePizza(entry, line), hasQuantity = false } = props;
  const { isAllowed = () => true } = props;
  const { composition, change, hasFailed, retry } = useComposition(compose);
  const [quantity, setQuantity] = useState(line?.quantity ?? 1);
  const [isOpen, setIsOpen] = useState(props.showIngredients ?? false);
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const newLine = composition && pizzaLine(composition, quantity);
  const price = useLinePrice(newLine, props.pricing ?? priceAlone);
  const isOwn = isMakeYourPizzaCategory(entry.menuable.category);
  const canChange = catalogue.some(
    ({ category }) => category !== ingredientCategories.NOT_INGREDIENT && isAllowed(category),
  );
  const chosen = composition && variantOf(composition, composition.size, composition.crust);
  const variant = entry.variants?.find(({ menuableId }) => menuableId === chosen?.menuableId);

  const submit = () => {
    if (price.hasFailed) return price.retry();
    return newLine && props.onSubmit(newLine);
  };

  const content = () => {
    if (hasFailed) return <ErrorState handleError={retry} />;
    if (!composition) return <Loader pizzaBox />;
    return (
      <ScrollView style={styles.scroll} contentContainerStyle={styles.content}>
        {isOwn ? (
          <IngredientCounter count={countIngredients(composition, ALL)} max={composition.maxIngredients} />
        ) : (
          <ProductImageHeader
            title={entry.menuable.name}
            pictures={entry.menuable.pictures}
            category={imageCategories.PIZZA_EDIT}
            description={entry.menuable.description}
            foodType={entry.menuable.foodType[0]}
            nutritionalInfo={variant?.menuable.nutritionalInfo}
          />
        )}
        <View style={styles.lists}>
          <VariantLists composition={composition} onChange={change} showPrices={props.showPrices} />
          <ToppingLists
            composition={composition}
            side={ALL}
            onChange={change}
            kind="serving"
            isAllowed={props.isAllowed}
          />
          {isOpen ? (
            <ToppingLists
              composition={composition}
              side={ALL}
              onChange={change}
              kind="ingredients"
              isAllowed={props.isAllowed}
            />
          ) : (
            canChange && (
              <DesignSystemButton
                link
                title={strings.ADD_OR_REMOVE_INGREDIENTS()}
                rightIconName="arrow-forward"
                onPress={() => setIsOpen(true)}
                style={styles.more}
              />
            )
          )}
        </View>
      </ScrollView>
    );
  };

  return (
    <View style={styles.sheet}>
      {content()}
      <SheetFooter
        title={price.hasFailed ? home.TRY_AGAIN() : props.buttonTitle}
        price={price.amount}
        isPriceLoading={price.isLoading}
        disabled={!newLine || !composition || !isSideComplete(composition, ALL, catalogue) || isCartBusy}
        onPress={submit}
        quantity={quantity}
        onChangeQuantity={hasQuantity ? setQuantity : undefined}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.white, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  scroll: { flex: 1 },
  content: { paddingBottom: 24 },
  lists: { paddingHorizontal: 16 },
  more: { minHeight: 44, marginTop: 16 },
});
