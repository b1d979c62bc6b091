import { showAlert } from '@components/showAlert';
import { useSingleRun } from '@components/useSingleRun';
import type { ApiResponse } from '@services/http/response';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { leavingOfScreen } from '@state/nav/closing';
import { errorText } from '@translations/home/errorText';
import { errorCodeOf } from '@utils/errorCode';
import { useEffect, useState } from 'react';
import { recoverPasswordErrorMessage } from './recoverPasswordErrors';

interface Requests {
  /** Sends the code, and continues to the next screen. */
  sendCode: (code: string) => Promise<unknown>;
  resendEmail: () => Promise<ApiResponse | null>;
}

/** Returns the properties for the layout of a code's screen. */
export const useCodeVerification = ({ sendCode, resendEmail }: Requests) => {
  const dispatch = useAppDispatch();
  const { verificationError, resendEmailLoading, resendEmail: sent } = useAppSelector(({ auth }) => auth);
  const [code, setCode] = useState('');
  const { isRunning, run } = useSingleRun();

  useEffect(() => () => dispatch(authActions.clearCode()), [dispatch]);

  const resend = async () => {
    const hasLeft = dispatch(leavingOfScreen());
    const answer = await resendEmail();
    if (answer?.ok !== false || hasLeft()) return;
    showAlert(recoverPasswordErrorMessage(answer.problem) ?? errorText(undefined));
  };

  const confirm = (complete: string) => {
    setCode(complete);
    return run(() => sendCode(complete));
  };

  return {
    onFulfill: confirm,
    onSendCode: () => confirm(code),
    onResendEmail: resend,
    verificationLoading: isRunning,
    resendEmailLoading,
    isCodeFulfilled: code !== '',
    codeSent: sent !== null,
    codeVerificationError: errorCodeOf(verificationError),
  };
};
