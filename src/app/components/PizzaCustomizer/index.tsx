import { DesignSystemButton } from '@components/DesignSystemButton';
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { ProductDescription } from '@components/ProductImageHeader/ProductDescription';
import { Separator } from '@components/Separator';
import { type Pricing, priceAlone, useLinePrice } from '@components/useLinePrice';
import { ingredientCategories } from '@constants/pizzas';
import { isMakeYourPizzaCategory, sides } from '@constants/products';
import type { NewProductLine, ProductLine } from '@services/models/cart';
import type { MenuEntry } from '@services/models/menu';
import type { Offer } from '@services/offer/steps';
import { hasValidIngredients, withVersion } from '@services/pizza/composition';
import { buildPizzaForCart } from '@services/pizza/pizzaLine';
import { useAppSelector } from '@state/hooks';
import { composePizza } from '@state/pizza/compose';
import { colors } from '@theme/colors';
import { strings as home } from '@translations/home';
import { strings } from '@translations/pizzas';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CustomPizzaHeader } from './CustomPizzaHeader';
import { IngredientCounter } from './IngredientCounter';
import { ProductHeader } from './ProductHeader';
import { SheetFooter } from './SheetFooter';
import { ToppingLists } from './ToppingLists';
import { useComposition } from './useComposition';
import { VariantLists } from './VariantLists';

interface Props {
  entry: MenuEntry;
  /** The line of the cart that is changed. */
  line?: ProductLine;
  /** The one that it is chosen for. */
  offer?: Offer;
  buttonTitle: string;
  /** So many are bought at first. */
  quantity?: number;
  /** Lets the customer have several. */
  hasQuantity?: boolean;
  showPrices?: boolean;
  /** The ingredients are in sight from the start. */
  showIngredients?: boolean;
  pricing?: Pricing;
  onSubmit: (line: NewProductLine) => unknown;
}

const { ALL } = sides;
const { NOT_INGREDIENT } = ingredientCategories;

/** Lets a customer choose the size and the crust of a pizza, and what is on it. */
export const PizzaCustomizer = (props: Props) => {
  const { entry, line, offer, hasQuantity = false } = props;
  const isOwn = isMakeYourPizzaCategory(entry.menuable.category);
  const { composition, change, hasFailed, retry } = useComposition(() => composePizza(entry, line, offer));
  const [quantity, setQuantity] = useState(props.quantity ?? line?.quantity ?? 1);
  const [isOpen, setIsOpen] = useState(isOwn || Boolean(props.showIngredients));
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const isCartBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const newLine = composition && buildPizzaForCart(composition, quantity);
  const price = useLinePrice(
    composition && buildPizzaForCart(withVersion(composition)),
    props.pricing ?? priceAlone,
  );
  const isReady = newLine && composition && hasValidIngredients(composition, ALL, catalogue) && !isCartBusy;

  const submit = () => {
    if (price.hasFailed) return price.retry();
    return newLine && props.onSubmit(newLine);
  };

  const content = () => {
    if (hasFailed) return <ErrorState handleError={retry} />;
    if (!composition) return <Loader pizzaBox />;
    const canChange = catalogue.some(
      ({ category }) => category !== NOT_INGREDIENT && !composition.lockedCategories.includes(category),
    );
    const lists = { composition, side: ALL, onChange: change };
    const Header = isOwn ? CustomPizzaHeader : ProductHeader;
    return (
      <>
        <Header entry={entry} composition={composition} />
        <ScrollView contentContainerStyle={styles.scrolled}>
          {!isOwn && (
            <>
              <ProductDescription text={entry.menuable.description} />
              <Separator style={styles.line} />
            </>
          )}
          <VariantLists composition={composition} onChange={change} showPrices={props.showPrices} />
          <ToppingLists {...lists} kind="serving" />
          {isOpen ? (
            <>
              {!isOwn && (
                <View style={styles.limits}>
                  <IngredientCounter composition={composition} />
                </View>
              )}
              <ToppingLists {...lists} kind="ingredients" />
            </>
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
        </ScrollView>
      </>
    );
  };

  return (
    <View style={styles.sheet}>
      <View style={styles.content}>{content()}</View>
      <SheetFooter
        title={price.hasFailed ? home.TRY_AGAIN() : props.buttonTitle}
        price={price.amount}
        isPriceLoading={price.isLoading}
        disabled={!price.hasFailed && !isReady}
        onPress={submit}
        quantity={quantity}
        onChangeQuantity={hasQuantity ? setQuantity : undefined}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  sheet: { flex: 1, backgroundColor: colors.white, borderTopLeftRadius: 10, borderTopRightRadius: 10 },
  content: { flex: 1 },
  scrolled: { paddingHorizontal: 16, paddingBottom: 24 },
  line: { marginTop: 12 },
  limits: { marginTop: 20 },
  more: { minHeight: 44, marginTop: 16 },
});
