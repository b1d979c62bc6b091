import { showAlert } from '@components/showAlert';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { errorText } from '@translations/home/errorText';
import { errorCodeOf } from '@utils/errorCode';
import { useFailure } from '@utils/useFailure';
import { useEffect, useState } from 'react';
import { recoverPasswordErrorMessage } from './recoverPasswordErrors';

interface Requests {
  sendCode: (code: string) => unknown;
  resendEmail: () => unknown;
}

/** What the layout of a code shows and does, for a code that counts by itself. */
export const useCodeVerification = ({ sendCode, resendEmail }: Requests) => {
  const dispatch = useAppDispatch();
  const {
    verificationLoading,
    verificationError,
    resendEmailLoading,
    resendEmailError,
    resendEmail: sent,
  } = useAppSelector(({ auth }) => auth);
  const [code, setCode] = useState('');

  useEffect(() => () => dispatch(authActions.clearCode()), [dispatch]);

  useFailure(resendEmailLoading, resendEmailError, error =>
    showAlert(recoverPasswordErrorMessage(error) ?? errorText(undefined)),
  );

  const confirm = (complete: string) => {
    setCode(complete);
    if (!verificationLoading) sendCode(complete);
  };

  return {
    onFulfill: confirm,
    onSendCode: () => confirm(code),
    onResendEmail: resendEmail,
    verificationLoading,
    resendEmailLoading,
    isCodeFulfilled: code !== '',
    codeSent: sent !== null,
    codeVerificationError: errorCodeOf(verificationError),
  };
};
