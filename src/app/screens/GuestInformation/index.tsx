import { pictures } from '@assets';
import { FormField as SwitchField } from '@components/CustomSwitch';
import { FormField } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { fieldsValidation } from '@components/formRules';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { COUNTRY_CODE, GUEST_INFORMATION, PHONE_LENGTH } from '@constants/formFields';
import { INITIAL_VALUE_ACCEPT_POLL, INITIAL_VALUE_NEWSLETTER_SUBSCRIPTION } from '@constants/users';
import { EMAIL_LENGTH, NAME_MAX_LENGTH } from '@constants/validation';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { confirmOrder } from '@state/order/confirmOrder';
import { colors } from '@theme/colors';
import { strings as app } from '@translations/app';
import { handlePhoneFormatChange } from '@utils/phone';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useRef } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, type TextInput } from 'react-native';
import { strings } from './strings';

const { NAME, EMAIL, PHONE, NEWSLETTER_SUBSCRIPTION } = GUEST_INFORMATION;

type Values = {
  name: string;
  email: string;
  phone: string;
  newsletterSubscription: boolean;
  /** As the customer is asked: not to be written to. */
  declinesPoll: boolean;
};

const schema = fieldsValidation<Values>([NAME, EMAIL, PHONE]);
/** A registered customer's name may be older than today's rules, and isn't asked for. */
const schemaOfUpdate = fieldsValidation<Values>([PHONE]);

/** Asks a guest who orders, and a customer without a phone for one. */
export const GuestInformation = ({ navigation }: ScreenProps<'GuestInformation'>) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.currentUser);
  const address = useAppSelector(({ auth }) => auth.activeAddress);
  const isBusy = useAppSelector(({ auth, cart }) => auth.currentUserLoading || cart.loadingOrder);
  const isUpdate = navigation.getParam('isUpdate', false);
  const form = useSchemaForm<Values>(isUpdate ? schemaOfUpdate : schema, {
    name: user?.name ?? '',
    email: user?.email ?? '',
    phone: user?.phone || COUNTRY_CODE,
    newsletterSubscription: INITIAL_VALUE_NEWSLETTER_SUBSCRIPTION,
    declinesPoll: !INITIAL_VALUE_ACCEPT_POLL,
  });
  const email = useRef<TextInput>(null);
  const phone = useRef<TextInput>(null);

  const submit = form.handleSubmit(({ declinesPoll, ...values }) => {
    const order = {
      acceptPoll: !declinesPoll,
      privacyPolicies: navigation.getParam('privacyPolicies'),
      companyId: navigation.getParam('companyId'),
    };
    if (!isUpdate) {
      return dispatch(authActions.confirmDataGuestUser({ guestInfo: { ...values, ...order }, address }));
    }
    dispatch(confirmOrder({ ...order, userPhone: values.phone }));
    return navigation.goBack();
  });

  return (
    <KeyboardAwareScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
        {strings.DESCRIPTION()}
      </DesignSystemText>
      <FormProvider {...form}>
        <FormField
          name={NAME}
          placeholder={strings.NAME()}
          labelIcon={pictures.ic_user}
          underline
          applyTrim
          editable={!isUpdate}
          autoCapitalize="words"
          autoComplete="name"
          returnKeyType="next"
          maxLength={NAME_MAX_LENGTH}
          onTextSubmitEditing={() => email.current?.focus()}
        />
        <FormField
          name={EMAIL}
          placeholder={strings.EMAIL()}
          labelIcon={pictures.ic_mail}
          underline
          applyTrim
          editable={!isUpdate}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
          returnKeyType="next"
          maxLength={EMAIL_LENGTH}
          textRef={email}
          onTextSubmitEditing={() => phone.current?.focus()}
        />
        <FormField
          name={PHONE}
          placeholder={strings.PHONE()}
          labelIcon={pictures.ic_phone}
          underline
          autoComplete="tel"
          keyboardType="phone-pad"
          maxLength={PHONE_LENGTH}
          textRef={phone}
          onBlur={() =>
            handlePhoneFormatChange(form.getValues(PHONE), (field, value) =>
              form.setValue(field, value, { shouldValidate: true }),
            )
          }
        />
        {!isUpdate && (
          <SwitchField name={NEWSLETTER_SUBSCRIPTION} title={app.ACCEPT_NEWSLETTER_SUBSCRIPTION()} />
        )}
        <SwitchField name="declinesPoll" title={app.ACCEPT_POLL()} />
      </FormProvider>
      <DesignSystemButton large primary title={strings.CONTINUE()} loading={isBusy} onPress={submit} />
    </KeyboardAwareScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'center', gap: 16, padding: 24, paddingTop: 64 },
});
