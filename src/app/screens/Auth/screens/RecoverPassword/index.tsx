import { EmailField } from '@components/ContactFields';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { requiredText } from '@components/formRules';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { showAlert } from '@components/showAlert';
import { RECOVER_PASSWORD_FIELDS } from '@constants/formFields';
import { emailRegex } from '@constants/validation';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { colors } from '@theme/colors';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet } from 'react-native';
import { object } from 'yup';
import { defaultErrorMessage, recoverPasswordErrorMessage } from '../../recoverPasswordErrors';
import { strings } from './strings';

const { EMAIL } = RECOVER_PASSWORD_FIELDS;

const schema = object({
  [EMAIL]: requiredText().matches(emailRegex, () => strings.EMAIL_VALIDATION()),
});

/** Asks for the e-mail address to which the code for a new password is sent. */
export const RecoverPassword = ({ navigation }: ScreenProps<'RecoverPassword'>) => {
  const dispatch = useAppDispatch();
  const loading = useAppSelector(({ auth }) => auth.recoverPasswordLoading || auth.resendEmailLoading);
  const [emailError, setEmailError] = useState('');
  const form = useSchemaForm(schema, { [EMAIL]: navigation.getParam('email', '') });
  const submit = form.handleSubmit(async ({ email }) => {
    const answer = await dispatch(authActions.recoverPassword(email));
    if (answer?.ok !== false) return;
    const message = recoverPasswordErrorMessage(answer.problem);
    if (message) setEmailError(message);
    else showAlert(defaultErrorMessage());
  });

  return (
    <KeyboardAwareScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
        {strings.FORGOT_YOUR_PASSWORD()}
      </DesignSystemText>
      <CustomText center style={styles.subtitle}>
        {strings.ENTER_YOUR_EMAIL_AND_RECOVER()}
      </CustomText>
      <FormProvider {...form}>
        <EmailField
          returnKeyType="go"
          invalid={emailError !== ''}
          error={emailError}
          onChange={() => setEmailError('')}
          onTextSubmitEditing={submit}
        />
      </FormProvider>
      <DesignSystemButton
        large
        primary
        title={strings.SEND()}
        loading={loading}
        onPress={submit}
        style={styles.send}
      />
    </KeyboardAwareScrollView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, justifyContent: 'center', padding: 24 },
  subtitle: { marginTop: 16, marginBottom: 60 },
  send: { marginTop: 30 },
});
