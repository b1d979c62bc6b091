import { CodeVerification } from '@components/CodeVerification';
import { useCodeVerification } from '@screens/Auth/useCodeVerification';
import { strings } from '@screens/PhoneConfiguration/strings';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';

/** Asks for the code that confirms a new phone number. */
export const PhoneUpdateVerification = () => {
  const dispatch = useAppDispatch();
  const email = useAppSelector(({ auth }) => auth.currentUser?.email ?? '');
  const verification = useCodeVerification({
    sendCode: code => dispatch(authActions.sendCodePhoneUpdate(code, email)),
    resendEmail: () => dispatch(authActions.resendEmailUpdatePhone(email)),
  });
  return <CodeVerification title={strings.TITLE()} subtitle={strings.SUBTITLE()} {...verification} />;
};
