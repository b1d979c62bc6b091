/*
 * Explains the loyalty programme in three numbered steps below a title. The second step gets its
 * price and points from the shared constants, so the text follows them when they change.
 */
import { CustomText } from '@components/CustomText';
import { PRICES } from '@constants/loyalty';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { scale } from '@theme/scaling';
import { formatMoneyNoSpace } from '@utils/money';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/**
 * A function, so the texts are read on each render and not once when the module loads.
 */
const steps = () => [
  strings.HOW_WORKS_STEP_ONE(),
  strings.HOW_WORKS_STEP_TWO(formatMoneyNoSpace(PRICES.price), PRICES.points),
  strings.HOW_WORKS_STEP_THREE(),
];

/**
 * The numbers come from the position: indexes 0 to 2 show as 1 to 3. Each text is also a key, so
 * no two steps may be equal.
 */
export const HowItWorks = () => (
  <View style={styles.section}>
    <CustomText bold center style={fonts.dialogHeaderTitleFont}>
      {strings.HOW_WORKS_TITLE()}
    </CustomText>
    <CustomText center style={fonts.dialogTitleFont}>
      {strings.IS_VERY_EASY()}
    </CustomText>
    {steps().map((step, index) => (
      <View key={step} style={styles.step}>
        <View style={styles.bullet}>
          <CustomText bold style={styles.number}>
            {index + 1}
          </CustomText>
        </View>
        <CustomText style={styles.text}>{step}</CustomText>
      </View>
    ))}
  </View>
);

/**
 * Half of it is the corner radius, which makes the bullet a circle.
 */
const BULLET_SIZE = scale(42);

const styles = StyleSheet.create({
  section: { gap: 12 },
  step: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  bullet: {
    width: BULLET_SIZE,
    height: BULLET_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BULLET_SIZE / 2,
    backgroundColor: colors.seaGreen,
  },
  number: { fontSize: scale(22), lineHeight: scale(28), color: colors.white },
  text: { flex: 1 },
});
