/*
 * Lets the customer build a pizza in a sheet and writes the result to the cart. A composition is
 * loaded from the cart line or the menu entry, and the choices for variant, single options and
 * ingredients all change it through the same `change` function. On each render the cart line, its
 * price and its validity are derived from that composition, so there is no second copy to keep in
 * step. Submitting replaces the existing line or adds a new one, and the sheet closes if that
 * succeeds.
 */
import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { ErrorState } from '@components/ErrorState';
import { LinePriceButton } from '@components/LinePriceButton';
import { LoadableImage } from '@components/LoadableImage';
import { Loader } from '@components/Loader';
import { NutritionalTags } from '@components/NutritionalTags';
import { factsOf } from '@components/PizzaCustomizer/factsOf';
import { toppingLists } from '@components/PizzaCustomizer/toppingLists';
import { useComposition } from '@components/PizzaCustomizer/useComposition';
import { BuilderPriceButtonView } from '@components/ProductBuilder/BuilderPriceButton';
import { VariantChoice } from '@components/ProductBuilder/VariantChoice';
import { NutritionalFacts } from '@components/ProductImageHeader/NutritionalFacts';
import { priceAlone, useLinePrice } from '@components/useLinePrice';
import { TYPE_PRODUCT } from '@constants/analytics';
import { IS_SMALL_DEVICE, WINDOW_HEIGHT } from '@constants/device';
import { imageCategories, sides } from '@constants/products';
import { getLargeProductImage } from '@services/menu/productImages';
import type { MenuEntry } from '@services/models/menu';
import { hasValidIngredients, sidesOf, withVersion } from '@services/pizza/composition';
import { buildPizzaForCart } from '@services/pizza/pizzaLine';
import { chooseOption } from '@services/pizza/portions';
import { cartActions } from '@state/cart/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { composeHalves, composePizza } from '@state/pizza/compose';
import { colors } from '@theme/colors';
import { strings } from '@translations/pizzas';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DialogProps } from '../../types';
import { DialogSheet } from '../DialogSheet';
import { Ingredients } from './Ingredients';
import { SwipeableSelector } from './SwipeableSelector';

/**
 * Falls back to a bundled picture if the product has no large photo.
 */
const getPizzaImage = (menuable: MenuEntry['menuable']) =>
  getLargeProductImage(menuable.pictures, imageCategories.PHOTO_APP) ?? pictures.make_your_own_pizza;

/** Lets a customer change a pizza of the cart or customise a new one, in a sheet above the screen. */
export const ModifyPizza = ({ visible, dialogContent, onCloseDialog }: DialogProps<'modifyPizzaV2'>) => {
  // `line` is present when a pizza of the cart is being changed and absent for a new one. It
  // decides how the composition is loaded, what the button says and which cart action runs.
  const { entry, line } = dialogContent;
  const { name, foodType } = entry.menuable;
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const settings = useAppSelector(state => state.settings.settings);
  // A line with halves is composed from the line alone; anything else starts from the menu entry,
  // with the line's choices if there is one.
  const { composition, change, hasFailed, retry } = useComposition(() =>
    line?.halves ? composeHalves(line) : composePizza(entry, line),
  );
  // Stays empty until the composition has loaded. The quantity of the old line is carried over, so
  // changing three equal pizzas keeps three.
  const newLine = composition && buildPizzaForCart(composition, line?.quantity);
  // Priced from a line built without the quantity, which the button receives separately.
  const price = useLinePrice(composition && buildPizzaForCart(withVersion(composition)), priceAlone);
  // Each side is checked on its own, so one invalid half is enough to disable the button.
  const isReady =
    newLine &&
    composition &&
    sidesOf(composition).every(side => hasValidIngredients(composition, side, catalogue));

  const submit = async () => {
    // Narrows the type for the dispatch below; the button is disabled in this state anyway.
    if (!newLine) return;
    const isDone = await dispatch(
      line ? cartActions.replaceCartItem(line, newLine) : cartActions.addCartItem(newLine, TYPE_PRODUCT.MENU),
    );
    // If the cart action reports failure, the sheet stays open with the customer's choices intact.
    if (isDone) onCloseDialog();
  };

  const content = () => {
    // Tested before the missing composition, because a failed load without one would otherwise
    // show the loader and offer no way to retry.
    if (hasFailed) return <ErrorState handleError={retry} />;
    if (!composition) return <Loader pizzaBox />;
    // Lists with a single choice become selector rows, and the rest go to the foldable ingredient
    // sections. In a locked single list only the default ingredient stays enabled.
    const lists = toppingLists(composition, sides.ALL, catalogue, settings);
    // Without facts the whole block is left out, including the tags for the food type.
    const facts = factsOf(entry, composition);
    return (
      <ScrollView contentContainerStyle={styles.content}>
        <LoadableImage
          source={getPizzaImage(entry.menuable)}
          contentFit="cover"
          accessibilityLabel=""
          style={styles.picture}
        />
        <CustomText title center textProps={{ role: 'heading' }}>
          {name}
        </CustomText>
        {facts && (
          <View style={styles.facts}>
            <NutritionalFacts {...facts} color={colors.doveGray} />
            <NutritionalTags tags={foodType} />
          </View>
        )}
        <VariantChoice composition={composition} onChange={change} paused={false} List={SwipeableSelector} />
        {lists
          .filter(({ isSingle }) => isSingle)
          .map(({ category, title, options, isLocked }) => (
            <SwipeableSelector
              key={category}
              title={title}
              items={options}
              isEnabled={option => !isLocked || Boolean(option.isDefaultIngredient)}
              chosenId={composition.toppings.find(topping => topping.category === category)?.id}
              paused={false}
              onChoose={chosen => chosen && change(before => chooseOption(before, chosen))}
            />
          ))}
        <Ingredients
          lists={lists.filter(({ isSingle }) => !isSingle)}
          composition={composition}
          onChange={change}
        />
      </ScrollView>
    );
  };

  // The footer sits outside the scrolling content, so the price button stays in view. Its bottom
  // padding adds the safe area: an inset of 34 gives 46, and no inset gives 12.
  return (
    <DialogSheet visible={visible} title={name} onClose={onCloseDialog}>
      <View style={styles.room}>{content()}</View>
      <View style={[styles.footer, { paddingBottom: 12 + bottom }]}>
        <LinePriceButton
          title={line ? strings.MODIFY() : strings.ADD_BY_SHORT()}
          price={price}
          quantity={line?.quantity}
          disabled={!isReady}
          onPress={submit}
          Button={BuilderPriceButtonView}
          style={styles.button}
        />
      </View>
    </DialogSheet>
  );
};

/**
 * Scales with the window height: a height of 900 gives 300, and a small device of 600 gives 240.
 */
const PICTURE = WINDOW_HEIGHT / (IS_SMALL_DEVICE ? 2.5 : 3);

const styles = StyleSheet.create({
  room: { flex: 1 },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 24 },
  picture: { alignSelf: 'center', width: PICTURE, height: PICTURE, borderRadius: 20 },
  facts: { alignItems: 'center', gap: 8 },
  footer: { paddingTop: 12, paddingHorizontal: 16 },
  button: { borderRadius: 28 },
});
