import { CustomText } from '@components/CustomText';
import type { Composition } from '@services/pizza/composition';
import { strings } from '@translations/pizzas';
import { StyleSheet, View } from 'react-native';

/** How many ingredients a pizza may have, and which options count as one. */
export const IngredientLimits = ({ minIngredients, maxIngredients }: Composition) => (
  <View style={styles.texts}>
    <CustomText center>{strings.LIMITS(minIngredients, maxIngredients)}</CustomText>
    <CustomText disclaimer center>
      {strings.EXTRA_INGREDIENT_CONSIDERED_ONE_MORE()}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({ texts: { gap: 4 } });
