import { showAlert } from '@components/showAlert';
import { apiConstants } from '@constants/apiErrors';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/app';
import { errorCodeOf } from '@utils/errorCode';
import { useFailure } from '@utils/useFailure';
import { useRef, useState } from 'react';
import { getLoginErrorMessage, isCredentialsError } from './signInErrors';

/**
 * Tells why a sign-in with a password has failed: in the form when its values are at fault, else in an alert.
 * Signing in through a provider has messages of its own.
 */
export const useSignInErrors = () => {
  const { currentUserLoading, currentUserError, onboardingUserLoading, onboardingUserError } = useAppSelector(
    ({ auth }) => auth,
  );
  const [credentialsError, setCredentialsError] = useState('');
  const usesPassword = useRef(false);
  const code = errorCodeOf(currentUserError);

  useFailure(onboardingUserLoading, onboardingUserError, () => showAlert(strings.TIMEOUT_ERROR()));

  useFailure(currentUserLoading, currentUserError, () => {
    // Who hasn't confirmed the account yet is led to the screen for that.
    if (!usesPassword.current || code === apiConstants.UserNotConfirmedException) return;
    if (isCredentialsError(code)) setCredentialsError(getLoginErrorMessage(code));
    else showAlert(getLoginErrorMessage(code));
  });

  return {
    credentialsError,
    clearCredentialsError: () => setCredentialsError(''),
    needsNewPassword: code === apiConstants.PasswordResetRequiredException,
    loading: currentUserLoading || onboardingUserLoading,
    /** To be told before each attempt. */
    setUsesPassword: (uses: boolean) => {
      usesPassword.current = uses;
    },
  };
};
