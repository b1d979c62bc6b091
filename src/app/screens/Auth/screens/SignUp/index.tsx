import { BirthdateField } from '@components/BirthdateField';
import { ContactFields } from '@components/ContactFields';
import { SwitchField } from '@components/CustomSwitch';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { fieldsValidation } from '@components/formRules';
import { Loader } from '@components/Loader';
import { PasswordField } from '@components/PasswordField';
import { IS_SMALL_DEVICE } from '@constants/device';
import { COUNTRY_CODE, inputFieldsSignUp, SIGN_UP_FIELDS } from '@constants/formFields';
import { INITIAL_VALUE_NEWSLETTER_SUBSCRIPTION, PRIVACY_POLICIES_INITIAL_VALUE } from '@constants/users';
import { PRIVACY_POLICIES as PRIVACY_PAGE } from '@constants/webPages';
import { openOutside } from '@platform/links/openOutside';
import type { SignUpValues } from '@services/auth/normalisers';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { strings as app } from '@translations/app';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useRef } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import { AuthLayout } from '../../components/AuthLayout';
import { strings } from './strings';
import { useSignUpErrors } from './useSignUpErrors';

const { PASSWORD, NEWSLETTER_SUBSCRIPTION, PRIVACY_POLICIES } = SIGN_UP_FIELDS;

type Values = Required<SignUpValues>;

const schema = fieldsValidation<Values>(inputFieldsSignUp);

/** The screen for creating an account. Customers of the former system find their data filled in. */
export const SignUp = ({ navigation }: ScreenProps<'SignUp'>) => {
  const dispatch = useAppDispatch();
  const errors = useSignUpErrors();
  const loading = useAppSelector(({ auth }) => auth.registeredUserLoading);
  const isGuestUser = navigation.getParam('isGuestUser', false);
  const known = navigation.getParam('userData');
  const isOnboarding = useAppSelector(({ auth }) => auth.onboardingUser !== null) && Boolean(known?.email);
  const password = useRef<TextInput>(null);
  const form = useSchemaForm<Values>(schema, {
    name: known?.name ?? '',
    email: known?.email ?? '',
    phone: known?.phone || COUNTRY_CODE,
    birthdate: known?.birthdate ?? '',
    password: known?.password ?? '',
    newsletterSubscription: INITIAL_VALUE_NEWSLETTER_SUBSCRIPTION,
    privacyPolicies: PRIVACY_POLICIES_INITIAL_VALUE,
  });
  const submit = form.handleSubmit(async values => {
    const answer = await dispatch(authActions.signUp(values));
    if (answer?.ok === false) errors.tell(answer);
  });

  return (
    <View style={styles.screen}>
      <AuthLayout
        title={strings.SIGN_UP_BUTTON()}
        buttonTitle={strings.CONTINUE_AS_GUEST()}
        onSubmit={() => navigation.navigate('EnterAddress')}
        hideButton={isGuestUser || isOnboarding}
        logoStyle={styles.logo}
        isLong
      >
        <FormProvider {...form}>
          <ContactFields
            email={{
              editable: !isOnboarding,
              invalid: errors.emailError !== '',
              error: errors.emailError,
              onChange: errors.clearEmailError,
            }}
            phone={{
              invalid: errors.phoneError !== '',
              error: errors.phoneError,
              onChange: errors.clearPhoneError,
              onTextSubmitEditing: () => password.current?.focus(),
            }}
          />
          <BirthdateField
            title={strings.BIRTHDATE()}
            placeholder={`${strings.BIRTHDATE()}${strings.OPTIONAL()}`}
            showErrorMessage={false}
            style={styles.birthdate}
          />
          <CustomText disclaimer style={styles.hint}>
            {strings.BIRTHDATE_INFO()}
          </CustomText>
          <PasswordField
            name={PASSWORD}
            placeholder={strings.PASSWORD()}
            returnKeyType="done"
            textRef={password}
            onTextSubmitEditing={submit}
          />
          <View style={styles.switches}>
            <SwitchField name={NEWSLETTER_SUBSCRIPTION} title={app.ACCEPT_NEWSLETTER_SUBSCRIPTION()} />
            <SwitchField
              name={PRIVACY_POLICIES}
              title={strings.ACCEPT_PRIVACY_POLICIES() + strings.PRIVACY_POLICIES()}
            >
              <View style={!IS_SMALL_DEVICE && styles.privacy}>
                <CustomText>{strings.ACCEPT_PRIVACY_POLICIES()}</CustomText>
                <CustomText link onPress={() => openOutside(PRIVACY_PAGE)}>
                  {strings.PRIVACY_POLICIES()}
                </CustomText>
              </View>
            </SwitchField>
          </View>
        </FormProvider>
        <DesignSystemButton
          large
          primary
          title={isOnboarding ? strings.ENTER() : strings.SIGN_UP_BUTTON()}
          onPress={submit}
        />
        {!isOnboarding && (
          <View style={styles.logIn}>
            <CustomText secondary>{strings.HAS_ACCOUNT()}</CustomText>
            <CustomText link onPress={() => navigation.navigate('Login', { isGuestUser })}>
              {strings.LOG_IN()}
            </CustomText>
          </View>
        )}
      </AuthLayout>
      {loading && (
        <View style={StyleSheet.absoluteFill}>
          <Loader pizzaBox />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  logo: { height: 110, marginBottom: 32 },
  birthdate: { marginBottom: 6 },
  hint: { marginBottom: 20 },
  switches: { gap: 12, marginVertical: 20 },
  privacy: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  logIn: { flexDirection: 'row', justifyContent: 'center', gap: 4, marginVertical: 16 },
});
