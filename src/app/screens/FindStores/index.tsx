import { pictures } from '@assets';
import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { BaseForm } from '@components/BaseForm';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { ErrorState } from '@components/ErrorState';
import { Loader } from '@components/Loader';
import { LoadFailure } from '@components/LoadFailure';
import { Separator } from '@components/Separator';
import { StoreInfoCard } from '@components/StoreInfoCard';
import { DELIVERY_TYPES } from '@constants/delivery';
import type { Address } from '@services/models/address';
import type { Store } from '@services/models/store';
import { deliveryActions } from '@state/delivery/actions';
import { helpActions } from '@state/help/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { strings as stores } from '@translations/stores';
import { ownTexts } from '@translations/tables';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const strings = ownTexts(
  {
    findStoresDescription: 'Cuéntanos dónde estás y así podremos ubicar las tiendas más cercanas.',
    confirm: 'Confirmar',
  },
  {
    findStoresDescription: 'Diz-nos onde estáspara poder indicar as lojas mais próximas',
    confirm: 'Confirmar',
  },
);

/** Where a customer says which store a request to the help desk is about. */
export const FindStores = () => {
  const dispatch = useAppDispatch();
  const activeAddress = useAppSelector(({ auth }) => auth.activeAddress);
  const { stores: found, storesLoading, storesError } = useAppSelector(({ delivery }) => delivery);
  const [address, setAddress] = useState<Partial<Address>>(activeAddress);
  const [input, setInput] = useState(activeAddress.textAddress ?? '');
  const [chosen, setChosen] = useState<Store | null>(null);
  const { latitude, longitude } = address;

  const search = useCallback(() => {
    setChosen(null);
    dispatch(deliveryActions.getStoresList({ latitude, longitude }));
  }, [dispatch, latitude, longitude]);

  useEffect(search, [search]);

  const choose = (picked: Address) => {
    setAddress(picked);
    setInput(picked.textAddress);
  };

  const list = () => {
    if (storesLoading) return <Loader />;
    if (storesError) return <LoadFailure error={storesError} onRetry={search} />;
    if (found.length === 0) {
      return (
        <ErrorState
          asset={pictures.ic_location_error}
          title={stores.OUT_OF_COVERAGE_AREA()}
          description={stores.DIRECTION_WRONG()}
          handleError={null}
        />
      );
    }
    return (
      <View role="radiogroup" aria-label={stores.AVAILABLE_STORES()}>
        <Separator text={stores.AVAILABLE_STORES()} style={styles.heading} />
        {found.map((store, index) => (
          <StoreInfoCard
            key={store.id}
            choice={{ store, type: DELIVERY_TYPES.IN_STORE }}
            number={index + 1}
            selected={store.id === chosen?.id}
            hideTime
            onPress={() => setChosen(store)}
          />
        ))}
      </View>
    );
  };

  return (
    <BaseForm
      scrollable
      keyboardShouldPersistTaps="handled"
      customStyle={styles.content}
      bottomFixedComponent={
        <DesignSystemButton
          large
          primary
          title={strings.CONFIRM()}
          disabled={input === ''}
          onPress={() => dispatch(helpActions.setContactFormStore(chosen))}
          style={styles.confirm}
        />
      }
    >
      <CustomText center>{strings.FIND_STORES_DESCRIPTION()}</CustomText>
      <AddressAutocomplete value={input} onChangeText={setInput} onPick={choose}>
        {input !== '' && list()}
      </AddressAutocomplete>
    </BaseForm>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 8, padding: 15 },
  confirm: { margin: 15 },
  heading: { width: '100%', marginVertical: 12 },
});
