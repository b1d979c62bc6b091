import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { BaseForm } from '@components/BaseForm';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { Loader } from '@components/Loader';
import { LoadFailure } from '@components/LoadFailure';
import type { Address } from '@services/models/address';
import type { DispatchChoice } from '@services/models/delivery';
import { deliveryActions } from '@state/delivery/actions';
import { servingStore } from '@state/delivery/dispatchRules';
import { helpActions } from '@state/help/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { ownTexts } from '@translations/tables';
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Stores } from './Stores';

const strings = ownTexts(
  {
    findStoresDescription: 'Cuéntanos dónde estás y así podremos ubicar las tiendas más cercanas.',
    confirm: 'Confirmar',
  },
  {
    findStoresDescription: 'Diz-nos onde estás para podermos indicar as lojas mais próximas',
    confirm: 'Confirmar',
  },
);

/** Lets the customer choose the store that a message to the help desk is about. */
export const FindStores = () => {
  const dispatch = useAppDispatch();
  const activeAddress = useAppSelector(({ auth }) => auth.activeAddress);
  const { stores: found, storesLoading, storesError } = useAppSelector(({ delivery }) => delivery);
  /** The searched address; null if its text was deleted. */
  const [address, setAddress] = useState<Partial<Address> | null>(activeAddress);
  const [input, setInput] = useState(activeAddress.textAddress ?? '');
  const [chosen, setChosen] = useState<DispatchChoice | null>(null);

  const search = useCallback(() => {
    setChosen(null);
    if (address) dispatch(deliveryActions.getStoresList(address));
  }, [dispatch, address]);

  useEffect(search, [search]);

  const type = (text: string) => {
    setInput(text);
    if (text === '') setAddress(null);
  };

  const choose = (picked: Address) => {
    setAddress(picked);
    setInput(picked.textAddress);
  };

  const list = () => {
    if (storesLoading) return <Loader />;
    if (storesError) return <LoadFailure error={storesError} onRetry={search} />;
    return <Stores stores={found} chosen={chosen} onChoose={setChosen} />;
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
          disabled={!address}
          onPress={() => dispatch(helpActions.setContactFormStore((chosen && servingStore(chosen)) ?? null))}
          style={styles.confirm}
        />
      }
    >
      <CustomText center>{strings.FIND_STORES_DESCRIPTION()}</CustomText>
      <AddressAutocomplete value={input} picked={address?.textAddress} onChangeText={type} onPick={choose}>
        {address && list()}
      </AddressAutocomplete>
    </BaseForm>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 8, padding: 15 },
  confirm: { margin: 15 },
});
