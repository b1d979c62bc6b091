import { DesignSystemText } from '@components/DesignSystemText';
import type { Address, SavedAddress } from '@services/models/address';
import { strings as app } from '@translations/app';
import { ownTexts } from '@translations/tables';
import { StyleSheet, View } from 'react-native';
import { AddressCard } from './AddressCard';

const strings = ownTexts(
  { recentlyUsedAddresses: 'Direcciones usadas anteriormente' },
  { recentlyUsedAddresses: 'Moradas anteriormente usadas' },
);

interface Props {
  addresses: readonly SavedAddress[];
  recentAddresses: readonly Address[];
  onAddressSelected: (address: Address) => void;
}

/** The addresses that somebody has saved, and those that orders went to before. */
export const UserAddresses = ({ addresses, recentAddresses, onAddressSelected }: Props) => {
  const recent = recentAddresses.filter(({ textAddress }) => textAddress);
  return (
    <View style={styles.lists}>
      {addresses.length > 0 && (
        <View>
          <DesignSystemText xsBodyBold style={styles.title}>
            {app.MY_ADDRESSES()}
          </DesignSystemText>
          {addresses.map(address => (
            <AddressCard key={address.id} address={address} displayKind onPress={onAddressSelected} />
          ))}
        </View>
      )}
      {recent.length > 0 && (
        <View>
          <DesignSystemText xsBodyBold style={styles.title}>
            {strings.RECENTLY_USED_ADDRESSES()}
          </DesignSystemText>
          {recent.map(address => (
            <AddressCard key={address.textAddress} address={address} onPress={onAddressSelected} />
          ))}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  lists: { gap: 16, paddingTop: 16 },
  title: { marginBottom: 8 },
});
