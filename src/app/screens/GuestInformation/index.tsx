import { ContactFields } from '@components/ContactFields';
import { SwitchField } from '@components/CustomSwitch';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { fieldsValidation, requiredText } from '@components/formRules';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { COUNTRY_CODE, GUEST_INFORMATION, inputFieldsGuestInformation } from '@constants/formFields';
import { INITIAL_VALUE_ACCEPT_POLL, INITIAL_VALUE_NEWSLETTER_SUBSCRIPTION } from '@constants/users';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { confirmOrder } from '@state/order/confirmOrder';
import { colors } from '@theme/colors';
import { strings as app } from '@translations/app';
import { useSchemaForm } from '@utils/useSchemaForm';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { strings } from './strings';

const { NAME, PHONE, NEWSLETTER_SUBSCRIPTION } = GUEST_INFORMATION;

type Values = {
  name: string;
  email: string;
  phone: string;
  newsletterSubscription: boolean;
  /** Whether the customer refuses marketing messages, which is how the question is asked. */
  declinesPoll: boolean;
};

/** The rules for guests, who also give their names. */
const schema = fieldsValidation<Values>(inputFieldsGuestInformation).shape({
  [NAME]: requiredText(),
});
/** The rules for registered customers, who are only asked for what their profile lacks. */
const schemaOfUpdate = fieldsValidation<Values>([PHONE]).shape({ [NAME]: requiredText() });

/** Asks guests for their contact data, and registered customers for a missing name or phone number. */
export const GuestInformation = ({ navigation }: ScreenProps<'GuestInformation'>) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const { activeAddress: address, newsletterSubscription } = useAppSelector(({ auth }) => auth);
  const isBusy = useAppSelector(({ auth, cart }) => auth.currentUserLoading || cart.loadingOrder);
  const isUpdate = navigation.getParam('isUpdate', false);
  const form = useSchemaForm<Values>(isUpdate ? schemaOfUpdate : schema, {
    name: user?.name ?? '',
    email: user?.email ?? '',
    phone: user?.phone || COUNTRY_CODE,
    newsletterSubscription:
      newsletterSubscription ?? user?.subscription ?? INITIAL_VALUE_NEWSLETTER_SUBSCRIPTION,
    declinesPoll: !(user?.acceptPoll ?? INITIAL_VALUE_ACCEPT_POLL),
  });

  const submit = form.handleSubmit(({ declinesPoll, ...values }) => {
    const seen = navigation.getParam('seen');
    const order = {
      acceptPoll: !declinesPoll,
      privacyPolicies: navigation.getParam('privacyPolicies'),
      companyId: navigation.getParam('companyId'),
    };
    if (!isUpdate) {
      return dispatch(
        authActions.confirmDataGuestUser({ guestInfo: { ...values, ...order }, address, seen }),
      );
    }
    // The checkout places the order, so this form closes first.
    navigation.goBack();
    return dispatch(confirmOrder({ ...order, seen, userName: values.name, userPhone: values.phone }));
  });

  return (
    <KeyboardAwareScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <DesignSystemText mHeading center textProps={{ role: 'heading' }} style={styles.heading}>
        {strings.DESCRIPTION()}
      </DesignSystemText>
      <FormProvider {...form}>
        <ContactFields
          name={{ editable: !isUpdate || !user?.name }}
          email={{ editable: !isUpdate }}
          phone={{ returnKeyType: 'done', onTextSubmitEditing: submit }}
        />
        <View style={styles.switches}>
          {!isUpdate && (
            <SwitchField name={NEWSLETTER_SUBSCRIPTION} title={app.ACCEPT_NEWSLETTER_SUBSCRIPTION()} />
          )}
          <SwitchField name="declinesPoll" title={app.ACCEPT_POLL()} />
        </View>
      </FormProvider>
      <DesignSystemButton large primary title={strings.CONTINUE()} loading={isBusy} onPress={submit} />
    </KeyboardAwareScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 24, paddingTop: 64 },
  heading: { marginBottom: 24 },
  switches: { gap: 12, marginBottom: 24 },
});
