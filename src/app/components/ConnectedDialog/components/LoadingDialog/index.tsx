/*
 * Renders a modal card with a busy indicator, an optional message above it and, when `canLeave` is
 * set, a close icon in the corner. The message doubles as the accessible label, and an empty or
 * absent one falls back to the general loading text. The inner view is a single accessible
 * progress bar, so the plain spinner hides itself from screen readers.
 */
import { CustomText } from '@components/CustomText';
import { LoadingAnimation } from '@components/LoadingAnimation';
import { OverlayModal } from '@components/OverlayModal';
import { Spinner } from '@components/Spinner';
import type { LoadingContent } from '@state/dialog/contents';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { StyleSheet, View } from 'react-native';
import { CloseIcon } from '../CloseIcon';

interface Props {
  visible: boolean;
  /**
   * May be absent: the component then falls back to an empty object, which gives no message, the
   * plain spinner and no close icon.
   */
  dialogContent?: LoadingContent;
  onCloseDialog: () => void;
}

/** Shows a spinner. If the customer can't close it, the code that has opened it must do so. */
export const LoadingDialog = ({
  visible,
  dialogContent: { message, pizzaSpinner, canLeave = false } = {},
  onCloseDialog,
}: Props) => (
  <OverlayModal
    visible={visible}
    aria-label={message || strings.LOADING()}
    closeOnOverlayPress={canLeave}
    onRequestClose={onCloseDialog}
  >
    <View style={styles.card}>
      <View style={styles.content} accessible role="progressbar" aria-label={message || strings.LOADING()}>
        {Boolean(message) && (
          <CustomText title center>
            {message}
          </CustomText>
        )}
        {pizzaSpinner ? (
          <LoadingAnimation height={75} />
        ) : (
          <Spinner aria-hidden accessible={false} size="large" color={colors.oceanGreen} />
        )}
      </View>
      {canLeave && (
        <View style={styles.corner}>
          <CloseIcon onPress={onCloseDialog} />
        </View>
      )}
    </View>
  </OverlayModal>
);

/**
 * The corner is positioned absolutely so that the close icon takes no space from the centred
 * content.
 */
const styles = StyleSheet.create({
  card: { width: '90%', height: 210, borderRadius: 4, backgroundColor: colors.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  corner: { position: 'absolute', top: 20, right: 20 },
});
