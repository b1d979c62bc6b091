import { addressType, addressTypeIcon } from '@components/Addresses/kinds';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import type { RowContentProps } from '@components/SwipeToDeleteList';
import type { SavedAddress } from '@services/models/address';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

export const AddressItem = memo(({ item }: RowContentProps<SavedAddress>) => (
  <View style={styles.row}>
    <PictureView source={addressTypeIcon(item.kind)} style={styles.icon} />
    <View style={styles.texts}>
      <DesignSystemText xsBodyBold>{addressType(item.kind)}</DesignSystemText>
      <DesignSystemText xsBody textProps={{ numberOfLines: 3 }}>
        {item.textAddress}
      </DesignSystemText>
    </View>
  </View>
));
AddressItem.displayName = 'AddressItem';

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 12,
    paddingHorizontal: margins.list,
    backgroundColor: colors.white,
  },
  icon: { width: 20, height: 20, marginTop: 3 },
  texts: { flex: 1 },
});
