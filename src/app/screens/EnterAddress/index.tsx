import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { CurrentLocationButton } from '@components/CurrentLocationButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { Loader } from '@components/Loader';
import { UserAddresses } from '@components/UserAddresses';
import { useKeyboardShown } from '@components/useKeyboardShown';
import { VectorAnimation } from '@components/VectorAnimation';
import type { Address } from '@services/models/address';
import { authActions } from '@state/auth/actions';
import { deliveryActions } from '@state/delivery/actions';
import { choosing } from '@state/delivery/choosing';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { firstName } from '@utils/texts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

/** Asks for the address of the delivery. */
export const EnterAddress = ({ navigation }: ScreenProps<'EnterAddress'>) => {
  const dispatch = useAppDispatch();
  const { currentUser, currentUserLoading, addresses, recentAddresses, loginAddress } = useAppSelector(
    ({ auth }) => auth,
  );
  const isFinding = useAppSelector(({ delivery }) => delivery.addressLoading);
  const isTyping = useKeyboardShown();
  const confirmed = loginAddress?.textAddress ?? '';
  const [input, setInput] = useState(confirmed);
  const [lastConfirmed, setLastConfirmed] = useState(confirmed);

  // The customer may have corrected the address on the next screen.
  if (confirmed !== lastConfirmed) {
    setLastConfirmed(confirmed);
    setInput(confirmed);
  }

  const isKnown = currentUser !== null;
  useEffect(() => {
    if (isKnown) dispatch(authActions.getUserAddresses());
  }, [dispatch, isKnown]);

  const choose = async (address: Address) => {
    setInput(address.textAddress);
    const isOutdated = dispatch(choosing());
    if (await dispatch(deliveryActions.getLoginAddress(address, isOutdated)))
      navigation.navigate('FixLocation');
  };

  const chooseCurrent = (address: Address) => {
    dispatch(authActions.setLoginAddress(address));
    navigation.navigate('FixLocation');
  };

  return (
    <View style={styles.screen}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {!isTyping && <VectorAnimation name="ic_welcome_world" style={styles.world} />}
        {currentUser && (
          <DesignSystemText mHeading center>
            {strings.HELLO(firstName(currentUser.name))}
          </DesignSystemText>
        )}
        <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
          {strings.TELL_US_YOUR_ADDRESS()}
        </DesignSystemText>
        <AddressAutocomplete
          value={input}
          picked={confirmed}
          onChangeText={setInput}
          onPick={choose}
          style={styles.search}
        >
          <CurrentLocationButton onFind={chooseCurrent} />
          <UserAddresses addresses={addresses} recentAddresses={recentAddresses} onAddressSelected={choose} />
        </AddressAutocomplete>
      </KeyboardAwareScrollView>
      {currentUserLoading && isFinding && (
        <View style={StyleSheet.absoluteFill}>
          <Loader pizzaBox />
        </View>
      )}
    </View>
  );
};

const WORLD_SIZE = verticalScale(200);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingTop: 60, paddingHorizontal: 24, paddingBottom: 24 },
  world: { alignSelf: 'center', width: WORLD_SIZE, height: WORLD_SIZE, marginBottom: 16 },
  search: { marginTop: 16 },
});
