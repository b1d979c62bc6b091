import { BaseForm } from '@components/BaseForm';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { validationInputs } from '@components/formRules';
import { PasswordField } from '@components/PasswordField';
import { showAlert } from '@components/showAlert';
import { apiConstants } from '@constants/apiErrors';
import { CHANGE_PASSWORD, FIELDS } from '@constants/formFields';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { ScreenProps } from '@state/nav/handle';
import { margins } from '@theme/margins';
import { strings as app } from '@translations/app';
import { errorCodeOf, isConnectionError } from '@utils/errorCode';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useRef, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, type TextInput } from 'react-native';
import { object, string } from 'yup';
import { strings } from './strings';

const { OLDPASSWORD, NEWPASSWORD } = CHANGE_PASSWORD;
const { NotAuthorizedException, InvalidParameterException, LimitExceededException } = apiConstants;

const schema = object({
  [OLDPASSWORD]: string().default(''),
  [NEWPASSWORD]: validationInputs(FIELDS.PASSWORD),
});

const passwordChangeErrorMessage = (code: string) => {
  if (code === NotAuthorizedException || code === InvalidParameterException)
    return strings.INVALID_PASSWORD();
  if (code === LimitExceededException) return strings.LIMIT_EXCEEDED();
  return isConnectionError(code) ? app.TIMEOUT_ERROR() : strings.DEFAULT_CHANGE_PASSWORD_ERROR();
};

/** The form for changing the password, which also asks for the old one. */
export const PasswordConfiguration = ({ navigation }: ScreenProps<'PasswordConfiguration'>) => {
  const dispatch = useAppDispatch();
  const loading = useAppSelector(({ auth }) => auth.isPasswordUpdatedLoading);
  const [passwordError, setPasswordError] = useState('');
  const newPassword = useRef<TextInput>(null);
  const form = useSchemaForm(schema, { [OLDPASSWORD]: '', [NEWPASSWORD]: '' });
  const submit = form.handleSubmit(async values => {
    const answer = await dispatch(authActions.updatePassword(values, navigation.getParam('userName', '')));
    if (answer?.ok !== false) return;
    const message = passwordChangeErrorMessage(errorCodeOf(answer.problem));
    if (message === strings.INVALID_PASSWORD()) setPasswordError(message);
    else showAlert(message);
  });

  return (
    <BaseForm scrollable customStyle={styles.content} keyboardShouldPersistTaps="handled">
      <DesignSystemText mHeading center textProps={{ role: 'heading' }} style={styles.heading}>
        {strings.CHANGE_PASSWORD()}
      </DesignSystemText>
      <FormProvider {...form}>
        <PasswordField
          name={OLDPASSWORD}
          placeholder={strings.OLD_PASSWORD()}
          returnKeyType="next"
          invalid={passwordError !== ''}
          error={passwordError}
          onChange={() => setPasswordError('')}
          onTextSubmitEditing={() => newPassword.current?.focus()}
        />
        <PasswordField
          name={NEWPASSWORD}
          placeholder={strings.NEW_PASSWORD()}
          returnKeyType="go"
          textRef={newPassword}
          onTextSubmitEditing={submit}
        />
      </FormProvider>
      <DesignSystemButton large primary title={strings.SAVE()} loading={loading} onPress={submit} />
    </BaseForm>
  );
};

const styles = StyleSheet.create({ content: { padding: margins.form }, heading: { marginBottom: 24 } });
