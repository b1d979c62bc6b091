import { emailValidation } from '@components/formRules';
import { showAlert } from '@components/showAlert';
import { apiConstants } from '@constants/apiErrors';
import { DOUBLE_PRESS } from '@constants/device';
import { LOGIN_FIELDS } from '@constants/formFields';
import { systemAlert } from '@platform/systemAlert';
import { federatedSignIn, prepareSignIn, type SocialProvider } from '@services/directory/hostedSignIn';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { strings as appStrings } from '@translations/app';
import { errorCodeOf } from '@utils/errorCode';
import { noLaterThan } from '@utils/noLaterThan';
import { useLatestCallback } from '@utils/useLatestCallback';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useEffect, useRef, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { Platform } from 'react-native';
import { object, string } from 'yup';
import { LoginForm, type LoginValues } from './components/LoginForm';
import { getLoginErrorMessage, isCredentialsError } from './signInErrors';
import { strings } from './strings';

const { EMAIL, PASSWORD } = LOGIN_FIELDS;

/** The password's strength isn't checked here, because that happened when it was chosen. */
const validationSchema = object({
  [EMAIL]: emailValidation,
  [PASSWORD]: string().required(() => appStrings.REQUIRED_VALIDATION()),
});

const initialValues = { [EMAIL]: '', [PASSWORD]: '' };

/** The screen for signing in, or for choosing another way to order. */
export const Login = ({ navigation }: ScreenProps<'Login'>) => {
  const dispatch = useAppDispatch();
  const form = useSchemaForm(validationSchema, initialValues);
  const { currentUserLoading, currentUserError } = useAppSelector(({ auth }) => auth);
  const [isSigningIn, setIsSigningIn] = useState(false);
  const [credentialsError, setCredentialsError] = useState('');
  /**
   * Counts the attempts to sign in. A social provider's answer is only valid if there was no other attempt since, and
   * if the screen is still open.
   */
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

  // The errors are cleared when the customer opens another screen.
  const forget = useLatestCallback(() => {
    form.clearErrors();
    setCredentialsError('');
  });
  useEffect(() => navigation.addListener('didFocus', forget), [navigation, forget]);

  const onLogin = async (values: LoginValues) => {
    if (isSigningIn) return;
    attempts.current += 1;
    setIsSigningIn(true);
    const answer = await dispatch(authActions.loginOnboarding(values));
    setIsSigningIn(false);
    if (answer?.ok !== false) return;
    const code = errorCodeOf(answer.problem);
    if (isCredentialsError(code)) setCredentialsError(getLoginErrorMessage(code));
    // Customers who haven't confirmed their account are led to the screen for that.
    else if (code !== apiConstants.UserNotConfirmedException) showAlert(getLoginErrorMessage(code));
  };

  const signInWith = async (provider: SocialProvider) => {
    attempts.current += 1;
    const attempt = attempts.current;
    const answer = await federatedSignIn(provider);
    if (attempt !== attempts.current) return;
    if (!answer.ok) systemAlert(strings.DEFAULT_LOGIN_ERROR());
    else if (answer.data) dispatch(authActions.socialLogin(answer.data, provider));
  };

  // A browser doesn't tell that the provider's window was closed, so the button must work again before it is known.
  const onSocialLogin = (provider: SocialProvider) => {
    const end = signInWith(provider);
    return Platform.OS === 'web' ? noLaterThan(DOUBLE_PRESS, end, undefined) : end;
  };

  const onOrderAsAGuest = () => {
    dispatch(authActions.resumeGuest());
    navigation.navigate('EnterAddress');
  };

  return (
    <FormProvider {...form}>
      <LoginForm
        onLogin={onLogin}
        onInputChange={() => setCredentialsError('')}
        gotoSignUp={() => navigation.navigate('SignUp', { isGuestUser })}
        onOrderAsAGuest={onOrderAsAGuest}
        gotoRecoverPassword={email => navigation.navigate('RecoverPassword', { email })}
        onSocialLogin={onSocialLogin}
        credentialsError={credentialsError}
        showPasswordResetMessage={
          errorCodeOf(currentUserError) === apiConstants.PasswordResetRequiredException
        }
        hideButton={isGuestUser === true}
        loading={isSigningIn || currentUserLoading}
      />
    </FormProvider>
  );
};
