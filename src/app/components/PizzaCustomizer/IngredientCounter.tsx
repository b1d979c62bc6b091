import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { sides } from '@constants/products';
import { type Composition, getSelectedIngredientsQuantity } from '@services/pizza/composition';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { strings } from '@translations/pizzas';
import { StyleSheet, View } from 'react-native';

interface Props {
  composition: Composition;
  /** Whether to show how many ingredients are selected, and not which ones count. */
  shouldCount?: boolean;
}

const Count = ({ children }: { children: number }) => (
  <CustomText style={styles.count}>{children}</CustomText>
);

/** Shows how many ingredients a pizza can have. */
export const IngredientCounter = ({ composition, shouldCount = false }: Props) => {
  const { minIngredients, maxIngredients } = composition;
  if (!shouldCount) {
    return (
      <View style={styles.texts}>
        <CustomText center style={fonts.titleInstructions}>
          {strings.LIMITS(minIngredients, maxIngredients)}
        </CustomText>
        <CustomText disclaimer center>
          {strings.EXTRA_INGREDIENT_CONSIDERED_ONE_MORE()}
        </CustomText>
      </View>
    );
  }
  return (
    <View style={styles.texts}>
      <CustomText center style={fonts.pizzaHeaderDescription}>
        {`${strings.CHOOSE()} `}
        <Count>{minIngredients}</Count>
        {` ${strings.TO()} `}
        <Count>{maxIngredients}</Count>
        {` ${strings.INGREDIENTS()}`}
      </CustomText>
      <LiveRegion>
        <CustomText center style={fonts.pizzaHeaderDescription}>
          {`${strings.HAS_ADDED()} `}
          <Count>{getSelectedIngredientsQuantity(composition, sides.ALL)}</Count>
        </CustomText>
      </LiveRegion>
    </View>
  );
};

const styles = StyleSheet.create({
  texts: { gap: 4 },
  count: { fontFamily: fonts.bold.fontFamily, color: colors.seaGreen },
});
