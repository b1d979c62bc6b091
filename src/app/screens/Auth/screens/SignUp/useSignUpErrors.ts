import { showAlert } from '@components/showAlert';
import { apiConstants } from '@constants/apiErrors';
import { signUpErrorCode } from '@state/auth/session/signUpErrors';
import { useAppSelector } from '@state/hooks';
import { strings as app } from '@translations/app';
import { useFailure } from '@utils/useFailure';
import { useState } from 'react';
import { strings } from './strings';

const { UsernameExistsException, PHONE_TAKEN, NetworkError } = apiConstants;

/** Tells why a sign-up has failed: under the field that is at fault, else in an alert. */
export const useSignUpErrors = () => {
  const { registeredUserLoading, registeredUserError } = useAppSelector(({ auth }) => auth);
  const [emailError, setEmailError] = useState('');
  const [phoneError, setPhoneError] = useState('');

  useFailure(registeredUserLoading, registeredUserError, error => {
    const code = signUpErrorCode(error);
    if (Number(code) === UsernameExistsException) setEmailError(strings.USERNAME_EXISTS());
    else if (code === PHONE_TAKEN) setPhoneError(strings.USER_PHONE_EXISTS());
    else showAlert(code === NetworkError ? app.TIMEOUT_ERROR() : strings.DEFAULT_REGISTER_ERROR());
  });

  return {
    loading: registeredUserLoading,
    emailError,
    phoneError,
    clearEmailError: () => setEmailError(''),
    clearPhoneError: () => setPhoneError(''),
  };
};
