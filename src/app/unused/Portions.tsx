import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { findSelectedVariant } from '@services/cart/menuLines';
import type { MenuEntry } from '@services/models/menu';
import { StyleSheet, View } from 'react-native';

/** Tells into how many pieces a product is sliced, if the menu knows. */
export const Portions = ({ item }: { item: MenuEntry }) => {
  const portions = findSelectedVariant(item)?.menuable.nutritionalInfo?.portions;
  if (typeof portions !== 'string' || portions === '') return null;
  return (
    <View style={styles.row}>
      <PictureView source={pictures.slice_count} style={styles.icon} />
      <CustomText secondary>{portions}</CustomText>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 16, height: 16 },
});
