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

/** All properties that aren't listed here are passed to `OverlayModal`. */
export interface CustomDialogProps extends Omit<ComponentProps<typeof OverlayModal>, 'style'> {
  /**
   * The title, which is also the dialog's name for screen readers. A dialog that renders its own title sets
   * `aria-label`.
   */
  title?: string;
  children?: ReactNode;
  /** Whether content that is too high scrolls. If a part of it scrolls by itself, this is false. */
  scrollable?: boolean;
  /** A picture behind the content. */
  background?: SourceModel;
  /** Whether to show the buttons; true by default. */
  acceptButton?: boolean;
  acceptTitle?: string;
  denyTitle?: string;
  onAcceptDialog: () => unknown;
  /** Runs when the second button is pressed; by default it closes the dialog. */
  onRejectDialog?: () => unknown;
  /** Whether to show only the first button. */
  singleAction?: boolean;
  /** Whether the first button shows a spinner and is disabled. */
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
 * The frame of the app's dialogs: a white card on a dark background, with a title, content and up to two buttons. With
 * `closeOnOverlayPress`, a press outside the card and the system's back button close it.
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
  /** The card's area above the keyboard. */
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
