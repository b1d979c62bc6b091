import { DesignSystemButton } from '@components/DesignSystemButton';
import { DesignSystemText } from '@components/DesignSystemText';
import { OverlayModal } from '@components/OverlayModal';
import { PictureView, type SourceModel } from '@components/PictureView';
import { WINDOW_HEIGHT } from '@constants/device';
import { colors } from '@theme/colors';
import { withoutOutline } from '@theme/withoutOutline';
import type { ComponentProps, ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { ContentArea } from './ContentArea';
import { strings } from './strings';

const DEFAULT_CONFIRM = strings.CONFIRM_DEFAULT();
const DEFAULT_DENY = strings.DENY_DEFAULT();

const ignore = () => undefined;

/** What isn't listed here goes to `OverlayModal`. */
export interface CustomDialogProps extends Omit<ComponentProps<typeof OverlayModal>, 'style'> {
  /** Also what a screen reader calls the dialog; one that draws its own title gives an `aria-label`. */
  title?: string;
  children?: ReactNode;
  /** Lets content be scrolled that is too high for the screen. False where it scrolls a part of itself. */
  scrollable?: boolean;
  /** Covers the card behind its content. */
  background?: SourceModel;
  /** False takes away both buttons. */
  acceptButton?: boolean;
  acceptTitle?: string;
  denyTitle?: string;
  onAcceptDialog: () => unknown;
  /** The deny button asks for closing when this is left out. */
  onRejectDialog?: () => unknown;
  /** Leaves only the accept button. */
  singleAction?: boolean;
  /** The accept button shows a spinner and can't be pressed. */
  loading?: boolean;
  disableButton?: boolean;
  style?: StyleProp<ViewStyle>;
  childrenStyle?: StyleProp<ViewStyle>;
  buttonContainer?: StyleProp<ViewStyle>;
  acceptButtonStyles?: StyleProp<ViewStyle>;
  acceptButtonTextStyles?: StyleProp<TextStyle>;
  denyButtonStyles?: StyleProp<ViewStyle>;
  denyButtonTextStyles?: StyleProp<TextStyle>;
}

/**
 * The frame of the app's dialogs: a white card over the dimmed screen, with a title, content and up to two
 * buttons. With `closeOnOverlayPress`, a press beside the card or the system's back asks for closing.
 */
export const CustomDialog = ({
  title,
  children,
  scrollable = true,
  background,
  acceptButton = true,
  acceptTitle = DEFAULT_CONFIRM,
  denyTitle = DEFAULT_DENY,
  onAcceptDialog,
  onRejectDialog,
  singleAction = false,
  loading = false,
  disableButton = false,
  style,
  childrenStyle,
  buttonContainer,
  acceptButtonStyles,
  acceptButtonTextStyles,
  denyButtonStyles,
  denyButtonTextStyles,
  ...modalProps
}: CustomDialogProps) => (
  <OverlayModal aria-label={title} {...modalProps}>
    <KeyboardAvoidingView behavior="padding" style={styles.place}>
      {/* Keeps presses on the card from counting as presses beside it. */}
      <Pressable accessible={false} tabIndex={-1} onPress={ignore} style={[styles.card, style]}>
        {background !== undefined && (
          <PictureView source={background} contentFit="cover" style={StyleSheet.absoluteFill} />
        )}
        <ContentArea scrollable={scrollable} style={childrenStyle}>
          {Boolean(title) && (
            <DesignSystemText mHeading center textProps={{ role: 'heading' }}>
              {title}
            </DesignSystemText>
          )}
          {children}
        </ContentArea>
        {acceptButton && (
          <View style={[styles.buttons, buttonContainer]}>
            <DesignSystemButton
              large
              primary
              title={acceptTitle}
              loading={loading}
              disabled={disableButton}
              onPress={onAcceptDialog}
              style={acceptButtonStyles}
              textStyle={acceptButtonTextStyles}
            />
            {!singleAction && (
              <DesignSystemButton
                large
                secondary
                title={denyTitle}
                onPress={onRejectDialog ?? (() => modalProps.onRequestClose?.())}
                style={denyButtonStyles}
                textStyle={denyButtonTextStyles}
              />
            )}
          </View>
        )}
      </Pressable>
    </KeyboardAvoidingView>
  </OverlayModal>
);

const styles = StyleSheet.create({
  /** Above the keyboard. */
  place: { flex: 1, justifyContent: 'center', width: '90%' },
  card: {
    flexShrink: 1,
    marginVertical: WINDOW_HEIGHT * 0.05,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...withoutOutline,
  },
  buttons: { width: '100%', gap: 10, paddingTop: 10, paddingHorizontal: 20, paddingBottom: 20 },
});
