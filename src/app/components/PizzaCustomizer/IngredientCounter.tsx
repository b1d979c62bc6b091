import { CustomText } from '@components/CustomText';
import { INGREDIENT_LIMITS } from '@constants/pizzas';
import { colors } from '@theme/colors';
import { strings } from '@translations/pizzas';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** How many have been chosen; left out where only the rule is told. */
  count?: number;
  max?: number;
}

/** How many ingredients a pizza may have. */
export const IngredientCounter = ({ count, max = INGREDIENT_LIMITS.max }: Props) =>
  count === undefined ? (
    <View style={styles.texts}>
      <CustomText center>{strings.LIMITS()}</CustomText>
      <CustomText disclaimer center>
        {strings.EXTRA_INGREDIENT_CONSIDERED_ONE_MORE()}
      </CustomText>
    </View>
  ) : (
    <View style={styles.texts}>
      <CustomText center>
        {`${strings.CHOOSE()} `}
        <CustomText style={styles.number}>{INGREDIENT_LIMITS.min}</CustomText>
        {` ${strings.TO()} `}
        <CustomText style={styles.number}>{max}</CustomText>
        {` ${strings.INGREDIENTS()}`}
      </CustomText>
      <CustomText center textProps={{ 'aria-live': 'polite' }}>
        {`${strings.HAS_ADDED()} `}
        <CustomText style={styles.number}>{count}</CustomText>
      </CustomText>
    </View>
  );

const styles = StyleSheet.create({
  texts: { gap: 4, paddingTop: 16, paddingHorizontal: 16 },
  number: { fontWeight: 'bold', color: colors.seaGreen },
});
