import { CustomText } from '@components/CustomText';
import { StyleSheet, View } from 'react-native';

interface Props {
  label: string;
  value: string;
  highlighted?: boolean;
}

/** A row of the order's price. */
export const SummaryRow = ({ label, value, highlighted = false }: Props) => (
  <View style={styles.row}>
    <CustomText style={styles.label}>{label}</CustomText>
    <CustomText bold={highlighted} oceanGreen={highlighted}>
      {value}
    </CustomText>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12, paddingVertical: 3 },
  label: { flexShrink: 1 },
});
