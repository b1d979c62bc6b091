import { DesignSystemText } from '@components/DesignSystemText';
import type { Address } from '@services/models/address';
import { StyleSheet, View } from 'react-native';
import { AddressCard } from './AddressCard';

interface Props<Kept extends Address> {
  title: string;
  addresses: readonly Kept[];
  /** Whether to show the kinds of addresses, such as home. */
  displayKind?: boolean;
  clickable?: boolean;
  /** The address that is highlighted. */
  selected?: Pick<Address, 'latitude' | 'longitude'>;
  onAddressSelected: (address: Kept) => void;
}

export const AddressList = <Kept extends Address>({
  title,
  addresses,
  selected,
  onAddressSelected,
  ...cardProps
}: Props<Kept>) => (
  <View>
    <DesignSystemText xsBodyBold style={styles.title}>
      {title}
    </DesignSystemText>
    {addresses.map(address => (
      <AddressCard
        key={`${address.id} ${address.textAddress}`}
        address={address}
        selected={address.latitude === selected?.latitude && address.longitude === selected.longitude}
        onPress={onAddressSelected}
        {...cardProps}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ title: { marginBottom: 8 } });
