/*
 * Lays out a form for a code: heading, subtitle, a row for requesting another code, the boxes, and
 * a button to send. It keeps no state of its own. `CodeInput` holds the digits and hands a
 * complete code to `onFulfill`; the parent must remember it and answer with `isCodeFulfilled`,
 * which enables the button.
 */
import { CodeInput } from '@components/CodeInput';
import { CustomText } from '@components/CustomText';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { KeyboardAwareScrollView } from '@components/KeyboardAwareScrollView';
import { LiveRegion } from '@components/LiveRegion';
import { Spinner } from '@components/Spinner';
import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { margins } from '@theme/margins';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { strings } from './strings';

interface Props {
  title: string;
  subtitle: string;
  /** Runs with the code as soon as it is complete. */
  onFulfill: (code: string) => unknown;
  /**
   * Can be pressed only while neither `codeSent` nor `resendEmailLoading` is set. If both are, the
   * text about the sent code wins over the spinner.
   */
  onResendEmail: () => unknown;
  /**
   * Gets no code as an argument, so the parent has to use the one it got from `onFulfill`. Because
   * the scroll view lets handled taps through, the first press works even while the keyboard is
   * open.
   */
  onSendCode: () => unknown;
  verificationLoading: boolean;
  resendEmailLoading: boolean;
  /** Whether the code is complete. */
  isCodeFulfilled: boolean;
  /** Whether a new code was just requested, so that another can't be. */
  codeSent: boolean;
  /** The user directory's error name for the last code. */
  codeVerificationError?: string;
  /** Elements below the code. */
  children?: ReactNode;
  sendButtonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The layout of screens that ask for a code from an e-mail. */
export const CodeVerification = (props: Props) => (
  <KeyboardAwareScrollView
    bounces={false}
    keyboardShouldPersistTaps="handled"
    style={styles.screen}
    contentContainerStyle={[styles.content, props.style]}
  >
    <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
      {props.title}
    </DesignSystemText>
    <CustomText center style={styles.subtitle}>
      {props.subtitle}
    </CustomText>
    <LiveRegion style={styles.resend}>
      {props.codeSent && (
        <CustomText center style={styles.sent}>
          {strings.SENT_EMAIL()}
        </CustomText>
      )}
      {!props.codeSent && props.resendEmailLoading && <Spinner color={colors.basil500} />}
      {!props.codeSent && !props.resendEmailLoading && (
        <CustomText link center onPress={props.onResendEmail}>
          {strings.DIDNT_ARRIVE()}
        </CustomText>
      )}
    </LiveRegion>
    <CodeInput onFulfill={props.onFulfill} error={props.codeVerificationError} />
    {props.children}
    <DesignSystemButton
      large
      primary
      title={strings.SEND()}
      disabled={!props.isCodeFulfilled}
      loading={props.verificationLoading}
      onPress={props.onSendCode}
      style={[styles.send, props.sendButtonStyle]}
    />
  </KeyboardAwareScrollView>
);

/**
 * The minimum height of `resend` keeps the boxes below from jumping up when the link gives way to
 * a spinner that is lower than 24.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: margins.form },
  subtitle: { marginVertical: 20 },
  resend: { alignItems: 'center', minHeight: 24, marginBottom: 20 },
  sent: { ...fonts.primaryButtonRegularTextFont, color: colors.dustyGray },
  send: { marginTop: 40 },
});
