import { CustomText } from '@components/CustomText';
import { Icon } from '@components/Icon';
import { Separator } from '@components/Separator';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { strings } from '@translations/orders';
import { StyleSheet, View } from 'react-native';

interface Props {
  title: string;
  isOpen: boolean;
  onToggle: () => void;
}

/** The title of a section, which opens and closes it. */
export const SectionHeader = ({ title, isOpen, onToggle }: Props) => (
  <View style={styles.row}>
    <Separator text={title} style={styles.title} />
    <Touchable
      onPress={onToggle}
      aria-expanded={isOpen}
      aria-label={`${title}, ${isOpen ? strings.SEE_LESS() : strings.SEE_MORE()}`}
      hitSlop={12}
      style={styles.button}
    >
      <CustomText secondary>{isOpen ? strings.SEE_LESS() : strings.SEE_MORE()}</CustomText>
      <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={16} color={colors.doveGray} />
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 32 },
  title: { flex: 1 },
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
