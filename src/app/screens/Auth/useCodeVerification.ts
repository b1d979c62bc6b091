import { showAlert } from '@components/showAlert';
import type { ApiResponse } from '@services/http/response';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { leavingOfScreen } from '@state/nav/closing';
import { errorText } from '@translations/home/errorText';
import { errorCodeOf } from '@utils/errorCode';
import { useEffect, useState } from 'react';
import { recoverPasswordErrorMessage } from './recoverPasswordErrors';

interface Requests {
  sendCode: (code: string) => unknown;
  resendEmail: () => Promise<ApiResponse | null>;
}

/** What the layout of a code shows and does, for a code that counts by itself. */
export const useCodeVerification = ({ sendCode, resendEmail }: Requests) => {
  const dispatch = useAppDispatch();
  const {
    verificationLoading,
    verificationError,
    resendEmailLoading,
    resendEmail: sent,
  } = useAppSelector(({ auth }) => auth);
  const [code, setCode] = useState('');

  useEffect(() => () => dispatch(authActions.clearCode()), [dispatch]);

  const resend = async () => {
    const hasLeft = dispatch(leavingOfScreen());
    const answer = await resendEmail();
    if (answer?.ok !== false || hasLeft()) return;
    showAlert(recoverPasswordErrorMessage(answer.problem) ?? errorText(undefined));
  };

  const confirm = (complete: string) => {
    setCode(complete);
    if (!verificationLoading) sendCode(complete);
  };

  return {
    onFulfill: confirm,
    onSendCode: () => confirm(code),
    onResendEmail: resend,
    verificationLoading,
    resendEmailLoading,
    isCodeFulfilled: code !== '',
    codeSent: sent !== null,
    codeVerificationError: errorCodeOf(verificationError),
  };
};
