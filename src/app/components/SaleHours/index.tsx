/*
 * Covers its parent with a translucent dark layer and writes the hours of alcohol sales in the
 * middle. Both times come from the settings in the Redux store, so the text follows when they
 * change.
 */
import { CustomText } from '@components/CustomText';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/menu';
import { StyleSheet, View } from 'react-native';

/** Shows on a picture when alcohol is sold, once that is known. */
export const SaleHours = () => {
  // The text needs both times. With only one of them, the layer is drawn without a sentence.
  const { openingAlcoholTime, closingAlcoholTime } = useAppSelector(({ settings }) => settings.settings);
  return (
    <View style={[StyleSheet.absoluteFill, styles.hours]}>
      {openingAlcoholTime && closingAlcoholTime && (
        <CustomText bold center style={styles.text}>
          {strings.ALCOHOL_MESSAGE(openingAlcoholTime, closingAlcoholTime)}
        </CustomText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  hours: { justifyContent: 'center', padding: 16, backgroundColor: colors.translucentBlack },
  text: { color: colors.white },
});
