import { CodeVerification } from '@components/CodeVerification';
import { showAlert } from '@components/showAlert';
import { getLoginErrorMessage } from '@screens/Auth/screens/Login/signInErrors';
import { useCodeVerification } from '@screens/Auth/useCodeVerification';
import { authActions } from '@state/auth/actions';
import { useAppDispatch } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import type { ParamsOf } from '@state/nav/params';
import { errorCodeOf } from '@utils/errorCode';
import { strings } from './strings';

/** Confirms a new account with the code from an e-mail, and signs in. */
export const SignUpCodeVerification = ({ navigation }: ScreenProps<'CodeVerification'>) => {
  const dispatch = useAppDispatch();
  const { userData, goToOrders } = navigation.state.params as ParamsOf<'CodeVerification'>;
  const verification = useCodeVerification({
    sendCode: async code => {
      const answer = await dispatch(authActions.sendVerificationCode(code, userData, goToOrders));
      if (answer?.ok === false) showAlert(getLoginErrorMessage(errorCodeOf(answer.problem)));
    },
    resendEmail: () => dispatch(authActions.resendEmail(userData.email)),
  });
  return <CodeVerification title={strings.TITLE()} subtitle={strings.SUBTITLE()} {...verification} />;
};
