import { CustomText } from '@components/CustomText';
import { Touchable } from '@components/Touchable';
import type { DispatchSection } from '@services/models/delivery';
import { colors } from '@theme/colors';
import { getDeliveryType } from '@translations/names';
import { StyleSheet } from 'react-native';

interface Props {
  title: DispatchSection['title'];
  selected: boolean;
  onPress: (title: DispatchSection['title']) => void;
}

export const DispatchMethodTab = ({ title, selected, onPress }: Props) => (
  <Touchable
    role="tab"
    aria-selected={selected}
    onPress={() => onPress(title)}
    style={[styles.tab, selected && styles.current]}
  >
    <CustomText tab center emperor style={selected && styles.currentText}>
      {getDeliveryType(title)}
    </CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  tab: { flex: 1, minHeight: 40, justifyContent: 'center', borderRadius: 8 },
  current: { backgroundColor: colors.white },
  currentText: { color: colors.basil500 },
});
