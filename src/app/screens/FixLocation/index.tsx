import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { BaseForm } from '@components/BaseForm';
import { CustomText } from '@components/CustomText';
import { CustomMap } from '@platform/map';
import type { PickedAddress } from '@services/delivery/places';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { ownTexts } from '@translations/tables';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

const strings = ownTexts(
  {
    useDirection: 'Usar esta dirección',
    fixDirection: 'Corrige tu ubicación editando la dirección en el campo de texto.',
  },
  {
    useDirection: 'Usar esta morada',
    fixDirection: 'Corrige a tua morada editando a morada no campo de texto.',
  },
);

/** Shows the address on a map, so that the customer can correct it. */
export const FixLocation = ({ navigation }: ScreenProps<'FixLocation'>) => {
  const dispatch = useAppDispatch();
  const address = useAppSelector(({ auth }) => auth.loginAddress);
  const [input, setInput] = useState(address?.textAddress ?? '');

  const correct = ({ hasStreetNumber: _, ...place }: PickedAddress) => {
    dispatch(authActions.setLoginAddress(place));
    setInput(place.textAddress);
  };

  return (
    <BaseForm
      showButton
      primaryBtn
      buttonTitle={strings.USE_DIRECTION()}
      // A typed address that wasn't selected from the list has no position.
      buttonDisabled={!address || input !== address.textAddress}
      onSubmit={() => navigation.navigate('PickUpOrDelivery')}
      customStyle={styles.content}
    >
      <CustomText center>{strings.FIX_DIRECTION()}</CustomText>
      <AddressAutocomplete
        value={input}
        picked={address?.textAddress}
        onChangeText={setInput}
        onPick={correct}
      >
        {address && (
          <CustomMap label={address.textAddress} center={address} pins={[address]} style={styles.map} />
        )}
      </AddressAutocomplete>
    </BaseForm>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, gap: 8 },
  map: { flex: 1, marginTop: 12, borderWidth: 1, borderColor: colors.alto, borderRadius: 10 },
});
