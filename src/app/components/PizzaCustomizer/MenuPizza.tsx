import { DesignSystemButton } from '@components/DesignSystemButton';
import { ProductDescription } from '@components/ProductImageHeader/ProductDescription';
import { BAR_HEIGHT, ProductScrollView } from '@components/ProductScrollView';
import { Separator } from '@components/Separator';
import { ingredientCategories } from '@constants/pizzas';
import { sides } from '@constants/products';
import { moveFocusTo } from '@platform/focus';
import { getLargeProductImage } from '@services/menu/productImages';
import type { MenuEntry } from '@services/models/menu';
import type { Composition } from '@services/pizza/composition';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/pizzas';
import { useRef, useState } from 'react';
import { type LayoutChangeEvent, type ScrollView, StyleSheet, View } from 'react-native';
import { factsOf } from './factsOf';
import { IngredientCounter } from './IngredientCounter';
import { ToppingLists } from './ToppingLists';
import { VariantLists } from './VariantLists';

interface Props {
  entry: MenuEntry;
  composition: Composition;
  onChange: (step: (before: Composition) => Composition) => void;
  showPrices?: boolean;
  /** Whether the ingredients are visible from the start. */
  showIngredients?: boolean;
}

/** The options for a pizza of the menu, shown below its picture. */
export const MenuPizza = ({ entry, showPrices, showIngredients = false, ...lists }: Props) => {
  const { name, description, pictures, foodType } = entry.menuable;
  const { composition } = lists;
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const [isOpen, setIsOpen] = useState(showIngredients);
  const isAskedFor = useRef(false);
  const scrollView = useRef<ScrollView>(null);
  const ingredients = useRef<View>(null);
  const canChange = catalogue.some(
    ({ category }) =>
      category !== ingredientCategories.NOT_INGREDIENT && !composition.lockedCategories.includes(category),
  );

  const open = () => {
    isAskedFor.current = true;
    setIsOpen(true);
  };
  /** Scrolls to the ingredients. They replace the button, so they may start below the visible part of the sheet. */
  const goToIngredients = ({ nativeEvent }: LayoutChangeEvent) => {
    if (!isAskedFor.current) return;
    isAskedFor.current = false;
    scrollView.current?.scrollTo({ y: nativeEvent.layout.y - BAR_HEIGHT, animated: true });
    if (ingredients.current) moveFocusTo(ingredients.current);
  };

  return (
    <ProductScrollView
      ref={scrollView}
      title={name}
      image={getLargeProductImage(pictures)}
      foodType={foodType?.[0]}
      nutritionalInfo={factsOf(entry, composition)}
    >
      <View style={styles.part}>
        <ProductDescription text={description} />
        <Separator style={styles.line} />
        <VariantLists {...lists} showPrices={showPrices} />
        <ToppingLists {...lists} side={sides.ALL} kind="serving" />
      </View>
      {isOpen ? (
        <View ref={ingredients} onLayout={goToIngredients} style={[styles.part, styles.ingredients]}>
          <View style={styles.limits}>
            <IngredientCounter composition={composition} />
          </View>
          <ToppingLists {...lists} side={sides.ALL} kind="ingredients" />
        </View>
      ) : (
        canChange && (
          <DesignSystemButton
            link
            title={strings.ADD_OR_REMOVE_INGREDIENTS()}
            rightIconName="arrow-forward"
            onPress={open}
            style={styles.more}
          />
        )
      )}
    </ProductScrollView>
  );
};

const styles = StyleSheet.create({
  part: { paddingHorizontal: 16 },
  line: { marginTop: 12 },
  /** Keeps what stands above out of sight when the sheet scrolls here. */
  ingredients: { marginTop: 8 },
  limits: { marginTop: 12 },
  more: { minHeight: 44, marginTop: 16 },
});
