import { pictures } from '@assets';
import { addressType } from '@components/Addresses/kinds';
import { ListPlaceholder } from '@components/ListPlaceholder';
import { Loader } from '@components/Loader';
import { Separator } from '@components/Separator';
import { SwipeToDeleteList } from '@components/SwipeToDeleteList';
import type { SavedAddress } from '@services/models/address';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { margins } from '@theme/margins';
import { strings as app } from '@translations/app';
import { ownTexts } from '@translations/tables';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { AddressItem } from './AddressItem';

const strings = ownTexts(
  { noAddresses: 'No tienes direcciones guardadas' },
  { noAddresses: 'Não tens moradas guardadas' },
);

/** The customer's saved addresses. */
export const MyAddresses = ({ navigation }: ScreenProps<'MyAddresses'>) => {
  const dispatch = useAppDispatch();
  const { addresses, addressesLoading, addressesError, currentUserLoading } = useAppSelector(
    ({ auth }) => auth,
  );

  const load = () => dispatch(authActions.getUserAddresses());
  useLayoutEffect(() => {
    dispatch(authActions.getUserAddresses());
  }, [dispatch]);

  const isEmpty = addresses.length === 0;
  // The list waits for changes that are still being saved, because an opened address would show its old data.
  if (addressesLoading || currentUserLoading) return <Loader pizzaBox={!isEmpty && !addressesError} />;
  if (addressesError || isEmpty)
    return (
      <ListPlaceholder
        // If loading fails, the list doesn't claim to be empty.
        isEmpty={!addressesError}
        emptyPicture={pictures.ic_no_list}
        emptyTitle={strings.NO_ADDRESSES()}
        error={addressesError}
        onRetry={load}
      />
    );
  return (
    <SwipeToDeleteList<SavedAddress, Parameters<typeof AddressItem>[0]>
      data={addresses}
      keyExtractor={({ id }) => String(id)}
      nameExtractor={({ kind }) => addressType(kind)}
      renderItem={AddressItem}
      onDeleteItem={address => dispatch(authActions.deleteAddress(address))}
      onClickItem={address => navigation.navigate('HandleAddress', { address })}
      ListHeaderComponent={<Separator text={app.MY_ADDRESSES()} style={styles.title} />}
      ItemSeparatorComponent={() => <Separator style={styles.separator} />}
      ListFooterComponent={<Separator style={styles.separator} />}
      style={styles.list}
    />
  );
};

const styles = StyleSheet.create({
  list: { flex: 1, paddingVertical: margins.list, backgroundColor: colors.white },
  title: { marginHorizontal: margins.list, marginBottom: 8 },
  separator: { marginHorizontal: margins.list },
});
