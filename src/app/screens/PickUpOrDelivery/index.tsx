import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { DispatchPanel } from '@components/DispatchMethods/DispatchPanel';
import { useDispatchForm } from '@components/DispatchMethods/useDispatchForm';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { PictureView } from '@components/PictureView';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { authActions } from '@state/auth/actions';
import { changeDelivery } from '@state/delivery/changeDelivery';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { showHome } from '@state/nav/resets';
import { colors } from '@theme/colors';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { strings } from './strings';

/** Lets a customer who has entered an address choose between delivery and pick-up. */
export const PickUpOrDelivery = ({ navigation }: ScreenProps<'PickUpOrDelivery'>) => {
  const dispatch = useAppDispatch();
  const address = useAppSelector(({ auth }) => auth.loginAddress ?? auth.activeAddress);
  const isKnown = useAppSelector(({ auth }) => auth.currentUser !== null);
  const isChanging = useAppSelector(({ delivery }) => delivery.changeStoreLoading);
  const form = useDispatchForm(address);

  useEffect(() => {
    if (isKnown) dispatch(authActions.getUserAddresses());
  }, [dispatch, isKnown]);

  const modify = () => navigation.navigate('EnterAddress');

  const confirm = () =>
    form.submit(change => {
      dispatch(logEvent(EVENTS.CONFIRM_ADDRESS({ currentRoute: navigation.state.name })));
      return dispatch(changeDelivery(change, showHome()));
    });

  return (
    <SafeAreaView style={styles.screen}>
      <KeyboardAwareScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
          {strings.PICK_UP_OR_DELIVERY()}
        </DesignSystemText>
        <View style={styles.address}>
          <PictureView source={pictures.ic_localizacion} style={styles.pin} />
          <CustomText bold textProps={{ numberOfLines: 3 }} style={styles.text}>
            {address.textAddress}
          </CustomText>
        </View>
        <DesignSystemButton link title={strings.MODIFY_LOCATION()} onPress={modify} style={styles.modify} />
        <DispatchPanel
          form={form}
          notice={{
            description: strings.DIRECTION_WRONG(),
            acceptText: strings.MODIFY_BTN(),
            handleError: modify,
          }}
        />
      </KeyboardAwareScrollView>
      {!form.isLoading && !form.isOutOfReach && (
        <DesignSystemButton
          large
          primary
          uppercase
          title={strings.CONFIRM_AND_CONTINUE()}
          disabled={form.isDisabled}
          loading={isChanging}
          onPress={confirm}
          style={styles.confirm}
        />
      )}
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, padding: 20 },
  address: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8, marginTop: 12 },
  pin: { width: 14, height: 18 },
  text: { flexShrink: 1 },
  modify: { minHeight: 44 },
  confirm: { marginHorizontal: 20, marginVertical: 12 },
});
