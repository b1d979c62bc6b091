import { CustomText } from '@components/CustomText';
import { colors } from '@theme/colors';
import { strings } from '@translations/stores';
import { StyleSheet } from 'react-native';

/** A label that distinguishes a public place from a store. */
export const PlaceLabel = ({ isZiduruvar }: { isZiduruvar: boolean }) => (
  <CustomText style={styles.label}>
    {isZiduruvar ? strings.ZIDURUVAR_LABEL() : strings.HOTSPOT_LABEL()}
  </CustomText>
);

const styles = StyleSheet.create({
  label: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: colors.doveGray,
    borderRadius: 4,
    fontSize: 12,
    lineHeight: 16,
    color: colors.doveGray,
  },
});
