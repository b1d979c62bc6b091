import { CustomText } from '@components/CustomText';
import { LoadingAnimation } from '@components/LoadingAnimation';
import { OverlayModal } from '@components/OverlayModal';
import type { LoadingContent } from '@state/dialog/contents';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

interface Props {
  visible: boolean;
  dialogContent?: LoadingContent;
}

/** Keeps the customer waiting. Whoever shows it closes it. */
export const LoadingDialog = ({ visible, dialogContent: { message, pizzaSpinner } = {} }: Props) => (
  <OverlayModal visible={visible} aria-label={message || strings.LOADING()}>
    <View style={styles.card} accessible role="progressbar" aria-label={message || strings.LOADING()}>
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
  </OverlayModal>
);

const styles = StyleSheet.create({
  card: {
    width: '90%',
    height: 210,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 20,
    padding: 20,
    borderRadius: 4,
    backgroundColor: colors.white,
  },
});
