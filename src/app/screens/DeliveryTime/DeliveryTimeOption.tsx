import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  /** A picture from the app's own files. */
  icon: number;
  title: string;
  selected: boolean;
  onPress: () => void;
  /** The content below the title. */
  children: ReactNode;
}

export const DeliveryTimeOption = ({ icon, title, selected, onPress, children }: Props) => (
  <Touchable
    role="radio"
    aria-checked={selected}
    onPress={onPress}
    style={[styles.option, selected && styles.selected]}
  >
    <PictureView source={icon} style={[styles.icon, selected && styles.selectedIcon]} />
    <View style={styles.divider} />
    <View style={styles.texts}>
      <CustomText primary>{title}</CustomText>
      {children}
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    height: 90,
    paddingHorizontal: 16,
    borderWidth: 1.5,
    borderColor: colors.alto,
    borderRadius: 4,
  },
  selected: { borderColor: colors.basil500 },
  icon: { width: 26, height: 26 },
  selectedIcon: { tintColor: colors.basil500 },
  divider: { width: 1, height: 50, backgroundColor: colors.alto },
  texts: { flex: 1, gap: 4 },
});
