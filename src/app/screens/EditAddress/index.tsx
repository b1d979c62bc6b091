import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { CloseIconButton } from '@components/CloseIconButton';
import { CurrentLocationButton } from '@components/CurrentLocationButton';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { DispatchPanel } from '@components/DispatchMethods/DispatchPanel';
import { useDispatchForm } from '@components/DispatchMethods/useDispatchForm';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { UserAddresses } from '@components/UserAddresses';
import { useFocusOnChange } from '@components/useFocusOnChange';
import { VectorAnimation } from '@components/VectorAnimation';
import type { Address } from '@services/models/address';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { authActions } from '@state/auth/actions';
import { cartDialogs } from '@state/cart/dialogs';
import { changeDelivery } from '@state/delivery/changeDelivery';
import { choosing } from '@state/delivery/choosing';
import { settledChoice } from '@state/delivery/dispatchRules';
import { dialogActions } from '@state/dialog/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { showCart, showHome } from '@state/nav/resets';
import { colors } from '@theme/colors';
import { verticalScale } from '@theme/scaling';
import { useDeferredValue, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from './strings';

/** Lets the customer change how the next order is delivered. Nothing changes until that is confirmed. */
export const EditAddress = ({ navigation }: ScreenProps<'EditAddress'>) => {
  const dispatch = useAppDispatch();
  const { activeAddress, addresses, addressesLoading, recentAddresses, currentUser } = useAppSelector(
    ({ auth }) => auth,
  );
  const delivery = useAppSelector(state => state.delivery);
  const hasLines = useAppSelector(({ cart }) => cart.prices.items.length > 0);
  const [address, setAddress] = useState<Partial<Address>>(navigation.getParam('address') ?? activeAddress);
  const [input, setInput] = useState(address.textAddress ?? '');
  const form = useDispatchForm(address, settledChoice(delivery));
  // The list from which an address is chosen closes, and the ways of delivery appear. The first rendering still shows
  // those of the former address.
  const panel = useFocusOnChange<View>(useDeferredValue(address));
  const isCustomer = currentUser !== null;

  useEffect(() => {
    if (isCustomer) dispatch(authActions.getUserAddresses());
  }, [dispatch, isCustomer]);

  const choose = (chosen: Address) => {
    dispatch(choosing());
    setAddress(chosen);
    setInput(chosen.textAddress);
  };

  const confirm = () =>
    form.submit(change => {
      dispatch(logEvent(EVENTS.CONFIRM_ADDRESS({ currentRoute: navigation.state.name })));
      return dispatch(changeDelivery(change, navigation.getParam('goToCart') ? showCart() : showHome()));
    });

  // The cart is lost if no address is chosen.
  const losesCart = navigation.getParam('showCloseButton') && hasLines && !activeAddress.textAddress;
  const close = () => {
    if (losesCart) dispatch(dialogActions.showDialog(cartDialogs.exitWithoutEnteringAddress()));
    else navigation.goBack();
  };

  const isEmpty = input.trim() === '';
  const knowsPlaces = addresses.length > 0 || recentAddresses.length > 0;
  // A typed address that wasn't selected from the list has no position.
  const isPicked = !isEmpty && input === address.textAddress;

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.bar}>
        <CloseIconButton labelVisible={false} onClose={close} />
      </View>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
          {strings.TELL_US_YOUR_ADDRESS()}
        </DesignSystemText>
        <AddressAutocomplete
          value={input}
          picked={address.textAddress}
          onChangeText={setInput}
          onPick={choose}
          style={styles.search}
        >
          <CurrentLocationButton onFind={choose} />
          {isEmpty && !knowsPlaces && !addressesLoading && (
            <VectorAnimation name="ic_welcome_world" style={styles.world} />
          )}
          {isEmpty ? (
            <UserAddresses
              addresses={addresses}
              recentAddresses={recentAddresses}
              onAddressSelected={choose}
              loading={addressesLoading && !knowsPlaces}
            />
          ) : (
            isPicked && <DispatchPanel ref={panel} form={form} />
          )}
        </AddressAutocomplete>
      </KeyboardAwareScrollView>
      <DesignSystemButton
        large
        primary
        title={strings.CONFIRM()}
        disabled={!isPicked || form.isLoading || form.isDisabled}
        loading={delivery.changeStoreLoading}
        onPress={confirm}
        style={styles.confirm}
      />
    </SafeAreaView>
  );
};

const WORLD_SIZE = verticalScale(240);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  bar: { alignItems: 'flex-end', paddingTop: 12 },
  content: { flexGrow: 1, paddingHorizontal: 20, paddingBottom: 20 },
  search: { marginTop: 12 },
  world: { alignSelf: 'center', width: WORLD_SIZE, height: WORLD_SIZE, marginTop: 24 },
  confirm: { marginHorizontal: 20, marginVertical: 12 },
});
