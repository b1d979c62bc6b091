import { AddressList } from '@components/Addresses/AddressList';
import { Loader } from '@components/Loader';
import type { Address, SavedAddress } from '@services/models/address';
import { strings as app } from '@translations/app';
import { ownTexts } from '@translations/tables';
import { StyleSheet, View } from 'react-native';

const strings = ownTexts(
  { recentlyUsedAddresses: 'Direcciones usadas anteriormente' },
  { recentlyUsedAddresses: 'Moradas anteriormente usadas' },
);

interface Props {
  addresses: readonly SavedAddress[];
  recentAddresses: readonly Address[];
  onAddressSelected: (address: Address) => void;
  loading?: boolean;
}

/** Lists the customer's saved addresses, and the recent ones that aren't among them. */
export const UserAddresses = ({ addresses, recentAddresses, onAddressSelected, loading = false }: Props) => {
  if (loading) return <Loader />;
  const recent = recentAddresses.filter(
    ({ textAddress }) => textAddress && !addresses.some(saved => saved.textAddress === textAddress),
  );
  return (
    <View style={styles.lists}>
      {addresses.length > 0 && (
        <AddressList
          title={app.MY_ADDRESSES()}
          addresses={addresses}
          displayKind
          onAddressSelected={onAddressSelected}
        />
      )}
      {recent.length > 0 && (
        <AddressList
          title={strings.RECENTLY_USED_ADDRESSES()}
          addresses={recent}
          onAddressSelected={onAddressSelected}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({ lists: { gap: 16, paddingTop: 16 } });
