import { BaseForm } from '@components/BaseForm';
import { PhoneField } from '@components/ContactFields';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { phoneValidation } from '@components/formRules';
import { PasswordField } from '@components/PasswordField';
import { apiConstants } from '@constants/apiErrors';
import { COUNTRY_CODE, UPDATE_PHONE_FIELDS } from '@constants/formFields';
import { strings as signUp } from '@screens/Auth/screens/SignUp/strings';
import { type Failure, isRefusedFor } from '@services/http/response';
import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { margins } from '@theme/margins';
import { strings as app } from '@translations/app';
import { errorCodeOf, isConnectionError } from '@utils/errorCode';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useRef, useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { StyleSheet, type TextInput } from 'react-native';
import { object, string } from 'yup';
import { strings } from './strings';

const { PHONE, PASSWORD } = UPDATE_PHONE_FIELDS;

/** An empty password isn't sent. */
const optionalPassword = string().transform((typed: string) => typed || undefined);

const schema = object({
  [PHONE]: phoneValidation,
  [PASSWORD]: optionalPassword.required(() => app.REQUIRED_VALIDATION()),
});

/** The rules for who has signed in through a provider, and so may have no password. */
const socialSchema = object({ [PHONE]: phoneValidation, [PASSWORD]: optionalPassword });

/** Returns the reason why the phone number wasn't changed. */
const apiErrors = (failure: Failure) => {
  if (isRefusedFor(failure, apiConstants.PHONE_TAKEN)) return signUp.USER_PHONE_EXISTS();
  const code = errorCodeOf(failure.problem);
  if (code === apiConstants.NotAuthorizedException) return strings.NOT_AUTHORIZED();
  return isConnectionError(code) ? app.TIMEOUT_ERROR() : strings.DEFAULT_UPDATE_ERROR();
};

/** The form for changing the phone number, which also asks for the password. */
export const PhoneConfiguration = () => {
  const dispatch = useAppDispatch();
  const { currentUser, currentUserLoading } = useAppSelector(({ auth }) => auth);
  const [passwordError, setPasswordError] = useState('');
  const password = useRef<TextInput>(null);
  const isSocial = currentUser?.socialLogin === true;
  const form = useSchemaForm(isSocial ? socialSchema : schema, {
    [PHONE]: currentUser?.phone || COUNTRY_CODE,
    [PASSWORD]: '',
  });
  const clearError = () => setPasswordError('');

  const submit = form.handleSubmit(async values => {
    if (!currentUser) return;
    const answer = await dispatch(authActions.updateUserPhone({ ...values, email: currentUser.email }));
    if (answer?.ok === false) setPasswordError(apiErrors(answer));
  });

  return (
    <BaseForm scrollable customStyle={styles.content} keyboardShouldPersistTaps="handled">
      <DesignSystemText mHeading center textProps={{ role: 'heading' }} style={styles.heading}>
        {strings.CHANGE_PHONE()}
      </DesignSystemText>
      <FormProvider {...form}>
        <PhoneField
          invalid={passwordError !== ''}
          onChange={clearError}
          onTextSubmitEditing={() => password.current?.focus()}
        />
        <PasswordField
          name={PASSWORD}
          placeholder={isSocial ? strings.OPTIONAL_PASSWORD() : strings.PASSWORD()}
          returnKeyType="go"
          invalid={passwordError !== ''}
          error={passwordError}
          textRef={password}
          onChange={clearError}
          onTextSubmitEditing={submit}
        />
      </FormProvider>
      <DesignSystemButton
        large
        primary
        title={strings.SAVE()}
        loading={currentUserLoading}
        onPress={submit}
      />
    </BaseForm>
  );
};

const styles = StyleSheet.create({ content: { padding: margins.form }, heading: { marginBottom: 24 } });
