import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import type { Address } from '@services/models/address';
import { colors } from '@theme/colors';
import { StyleSheet, View } from 'react-native';
import { addressType, addressTypeIcon } from './kinds';

interface Props<Kept extends Address> {
  address: Kept;
  /** Whether to show the kind of address, such as home. */
  displayKind?: boolean;
  clickable?: boolean;
  selected?: boolean;
  onPress: (address: Kept) => void;
}

export const AddressCard = <Kept extends Address>({
  address,
  displayKind = false,
  clickable = true,
  selected = false,
  onPress,
}: Props<Kept>) => (
  <Touchable
    disabled={!clickable}
    onPress={() => onPress(address)}
    style={[styles.card, selected && styles.selected]}
  >
    <PictureView source={addressTypeIcon(address.kind)} style={styles.icon} />
    <View style={styles.texts}>
      {displayKind && <DesignSystemText xsBodyBold>{addressType(address.kind)}</DesignSystemText>}
      <DesignSystemText xsBody>{address.textAddress}</DesignSystemText>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    marginBottom: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: colors.alto,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.oceanGreen },
  icon: { width: 20, height: 20 },
  texts: { flex: 1 },
});
