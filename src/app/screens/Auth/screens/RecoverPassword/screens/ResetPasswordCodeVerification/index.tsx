import { CodeVerification } from '@components/CodeVerification';
import { fieldsValidation } from '@components/formRules';
import { PasswordField } from '@components/PasswordField';
import { showAlert } from '@components/showAlert';
import { IS_SMALL_DEVICE } from '@constants/device';
import { RECOVER_PASSWORD_FIELDS } from '@constants/formFields';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { errorCodeOf } from '@utils/errorCode';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useEffect, useRef, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import { defaultErrorMessage, recoverPasswordErrorMessage } from '../../../../recoverPasswordErrors';
import { strings } from './strings';

const { PASSWORD } = RECOVER_PASSWORD_FIELDS;

const schema = fieldsValidation<{ password: string }>([PASSWORD]);

/** Asks for the code from the e-mail and for the new password. */
export const ResetPasswordCodeVerification = ({
  navigation,
}: ScreenProps<'RecoverPasswordCodeVerification'>) => {
  const dispatch = useAppDispatch();
  const auth = useAppSelector(state => state.auth);
  const email = navigation.getParam('email', '');
  const isUpdatePassword = navigation.getParam('isUpdatePassword', false);
  const [code, setCode] = useState('');
  const [isCodeSent, setIsCodeSent] = useState(navigation.getParam('isSecondCode', false));
  const field = useRef<TextInput>(null);
  const form = useSchemaForm(schema, { password: '' });

  useEffect(() => () => dispatch(authActions.clearResetPassword()), [dispatch]);

  // If the code is missing, the request is refused, and the customer is told so.
  const submit = form.handleSubmit(({ password }) =>
    dispatch(authActions.setNewPassword(email, password, code, isUpdatePassword)),
  );

  const resend = async () => {
    const answer = await dispatch(authActions.recoverPassword(email, true));
    if (answer?.ok) setIsCodeSent(true);
    else if (answer) showAlert(recoverPasswordErrorMessage(answer.problem) ?? defaultErrorMessage());
  };

  return (
    <CodeVerification
      title={isUpdatePassword ? strings.UPDATE_PASSWORD() : strings.TITLE()}
      subtitle={strings.SUBTITLE()}
      onFulfill={complete => {
        setCode(complete);
        field.current?.focus();
      }}
      onResendEmail={resend}
      onSendCode={submit}
      verificationLoading={auth.recoverPasswordVerificationLoading}
      resendEmailLoading={auth.recoverPasswordLoading}
      isCodeFulfilled={code !== ''}
      codeSent={isCodeSent}
      codeVerificationError={errorCodeOf(auth.recoverPasswordVerificationError)}
      sendButtonStyle={styles.send}
      style={IS_SMALL_DEVICE && styles.onSmallDevice}
    >
      <FormProvider {...form}>
        <View style={styles.password}>
          <PasswordField
            name={PASSWORD}
            placeholder={strings.PASSWORD()}
            returnKeyType="go"
            textRef={field}
            onTextSubmitEditing={submit}
          />
        </View>
      </FormProvider>
    </CodeVerification>
  );
};

const styles = StyleSheet.create({
  onSmallDevice: { paddingTop: 10 },
  password: { marginTop: 50 },
  send: { marginTop: 20 },
});
