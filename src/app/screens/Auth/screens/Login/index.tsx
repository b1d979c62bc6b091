import { emailValidation } from '@components/formRules';
import { LOGIN_FIELDS } from '@constants/formFields';
import { systemAlert } from '@platform/systemAlert';
import { federatedSignIn, prepareSignIn, type SocialProvider } from '@services/directory/hostedSignIn';
import { authActions } from '@state/auth/actions';
import { useAppDispatch } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { strings as appStrings } from '@translations/app';
import { useLatestCallback } from '@utils/useLatestCallback';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useEffect, useRef } from 'react';
import { FormProvider } from 'react-hook-form';
import { object, string } from 'yup';
import { LoginForm, type LoginValues } from './components/LoginForm';
import { strings } from './strings';
import { useSignInErrors } from './useSignInErrors';

const { EMAIL, PASSWORD } = LOGIN_FIELDS;

/** Whether a password is good enough was decided when it was chosen. */
const validationSchema = object({
  [EMAIL]: emailValidation,
  [PASSWORD]: string().required(() => appStrings.REQUIRED_VALIDATION()),
});

const initialValues = { [EMAIL]: '', [PASSWORD]: '' };

/** Where customers sign in, or choose another way to order. */
export const Login = ({ navigation }: ScreenProps<'Login'>) => {
  const dispatch = useAppDispatch();
  const form = useSchemaForm(validationSchema, initialValues);
  const errors = useSignInErrors();
  /** A provider's answer only counts while nothing else has been tried, and the screen is open. */
  const attempts = useRef(0);
  const isGuestUser = navigation.getParam('isGuestUser', false);

  useEffect(prepareSignIn, []);

  useEffect(
    () => () => {
      attempts.current += 1;
      dispatch(authActions.resumeGuest());
    },
    [dispatch],
  );

  // What was wrong before another screen was opened is no matter any more.
  const forget = useLatestCallback(() => {
    form.clearErrors();
    errors.clearCredentialsError();
  });
  useEffect(() => navigation.addListener('didFocus', forget), [navigation, forget]);

  const onLogin = (values: LoginValues) => {
    attempts.current += 1;
    errors.setUsesPassword(true);
    dispatch(authActions.loginOnboarding(values));
  };

  const onSocialLogin = async (provider: SocialProvider) => {
    attempts.current += 1;
    const attempt = attempts.current;
    const answer = await federatedSignIn(provider);
    if (attempt !== attempts.current) return;
    errors.setUsesPassword(false);
    if (!answer.ok) systemAlert(strings.DEFAULT_LOGIN_ERROR());
    else if (answer.data) dispatch(authActions.socialLogin(answer.data, provider));
  };

  const onOrderAsAGuest = () => {
    dispatch(authActions.resumeGuest());
    navigation.navigate('EnterAddress');
  };

  return (
    <FormProvider {...form}>
      <LoginForm
        onLogin={onLogin}
        onInputChange={errors.clearCredentialsError}
        gotoSignUp={() => navigation.navigate('SignUp', { isGuestUser })}
        onOrderAsAGuest={onOrderAsAGuest}
        gotoRecoverPassword={email => navigation.navigate('RecoverPassword', { email })}
        onSocialLogin={onSocialLogin}
        credentialsError={errors.credentialsError}
        showPasswordResetMessage={errors.needsNewPassword}
        hideButton={isGuestUser === true}
        loading={errors.loading}
      />
    </FormProvider>
  );
};
