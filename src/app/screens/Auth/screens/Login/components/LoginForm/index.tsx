import { pictures } from '@assets';
import { EmailField } from '@components/ContactFields';
import { CustomText } from '@components/CustomText';
import { TextField } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { Loader } from '@components/Loader';
import { LOGIN_FIELDS } from '@constants/formFields';
import { type SocialProvider, socialTypes } from '@services/directory/hostedSignIn';
import { useRef } from 'react';
import { useFormContext } from 'react-hook-form';
import { StyleSheet, type TextInput, View } from 'react-native';
import { AuthLayout } from '../../../../components/AuthLayout';
import { strings } from '../../strings';
import { PasswordResetMessage } from '../PasswordResetMessage';
import { SocialLoginButton } from '../SocialLoginButton';
import { styles } from './styles';

const { EMAIL, PASSWORD } = LOGIN_FIELDS;

export interface LoginValues {
  email: string;
  password: string;
}

interface Props {
  /** Receives the form's values once they are valid. */
  onLogin: (values: LoginValues) => unknown;
  onInputChange: () => void;
  gotoSignUp: () => void;
  onOrderAsAGuest: () => void;
  gotoRecoverPassword: (email: string) => void;
  onSocialLogin: (provider: SocialProvider) => unknown;
  /** The reason why the e-mail address and password were refused; empty if they weren't. */
  credentialsError: string;
  /** Whether to tell the customer that the account needs a new password. */
  showPasswordResetMessage: boolean;
  /** Whether to hide the button for ordering as a guest, because the customer already is one. */
  hideButton: boolean;
  /** Whether to show the spinner above the form. */
  loading: boolean;
}

/** The form for signing in with a password, with links to the other ways. */
export const LoginForm = ({
  onLogin,
  onInputChange,
  gotoSignUp,
  onOrderAsAGuest,
  gotoRecoverPassword,
  onSocialLogin,
  credentialsError,
  showPasswordResetMessage,
  hideButton,
  loading,
}: Props) => {
  const { getValues, handleSubmit } = useFormContext<LoginValues>();
  const password = useRef<TextInput>(null);
  const submit = handleSubmit(onLogin);
  const recoverPassword = () => gotoRecoverPassword(getValues(EMAIL));
  const invalid = credentialsError !== '';

  return (
    <View style={styles.screen}>
      <AuthLayout
        title={strings.LOGIN_MESSAGE()}
        buttonTitle={strings.CONTINUE_AS_GUEST()}
        onSubmit={onOrderAsAGuest}
        hideButton={hideButton}
        logoStyle={[styles.logo, showPasswordResetMessage && styles.lowLogo]}
        isLong={showPasswordResetMessage}
      >
        <View>
          <EmailField
            invalid={invalid}
            returnKeyType="next"
            onChange={onInputChange}
            onTextSubmitEditing={() => password.current?.focus()}
          />
          <TextField
            name={PASSWORD}
            placeholder={strings.PASSWORD()}
            labelIcon={pictures.ic_password}
            underline
            secureTextEntry
            showEye
            invalid={invalid}
            error={credentialsError}
            autoCapitalize="none"
            returnKeyType="go"
            textRef={password}
            onChange={onInputChange}
            onTextSubmitEditing={submit}
          />
          <View style={styles.forgotPassword}>
            <CustomText link onPress={recoverPassword}>
              {strings.FORGOT_PASSWORD()}
            </CustomText>
          </View>
        </View>
        <DesignSystemButton large primary uppercase title={strings.LOGIN_MESSAGE()} onPress={submit} />
        <View style={styles.separator}>
          <View style={styles.line} />
          <CustomText secondary>{strings.OR_LOG_IN()}</CustomText>
          <View style={styles.line} />
        </View>
        <View style={styles.row}>
          {Object.values(socialTypes).map(({ name, provider }) => (
            <SocialLoginButton key={name} socialName={name} onPress={() => onSocialLogin(provider)} />
          ))}
        </View>
        <View style={[styles.row, styles.signUp]}>
          <CustomText secondary>{strings.HAS_ACCOUNT()}</CustomText>
          <CustomText link onPress={gotoSignUp}>
            {strings.SIGN_UP()}
          </CustomText>
        </View>
        {showPasswordResetMessage && <PasswordResetMessage onPress={recoverPassword} />}
      </AuthLayout>
      {loading && (
        <View style={StyleSheet.absoluteFill}>
          <Loader pizzaBox />
        </View>
      )}
    </View>
  );
};
