import { CustomText } from '@components/CustomText';
import { LoadingAnimation } from '@components/LoadingAnimation';
import { OverlayModal } from '@components/OverlayModal';
import type { LoadingContent } from '@state/dialog/contents';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CloseIcon } from '../CloseIcon';

interface Props {
  visible: boolean;
  dialogContent?: LoadingContent;
  /** Lets the customer leave the wait. Without it, whoever shows the dialog closes it. */
  onClose?: () => void;
}

/** Keeps the customer waiting. */
export const LoadingDialog = ({ visible, dialogContent: { message, pizzaSpinner } = {}, onClose }: Props) => (
  <OverlayModal
    visible={visible}
    aria-label={message || strings.LOADING()}
    closeOnOverlayPress={onClose !== undefined}
    onRequestClose={onClose}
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
          <ActivityIndicator aria-hidden size="large" color={colors.oceanGreen} />
        )}
      </View>
      {onClose && (
        <View style={styles.corner}>
          <CloseIcon onPress={onClose} />
        </View>
      )}
    </View>
  </OverlayModal>
);

const styles = StyleSheet.create({
  card: { width: '90%', height: 210, borderRadius: 4, backgroundColor: colors.white },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, padding: 20 },
  corner: { position: 'absolute', top: 20, right: 20 },
});
