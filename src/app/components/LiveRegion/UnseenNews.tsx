import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';

/** Tells those who hear the screen what all others see for themselves. An empty text says nothing. */
export const UnseenNews = ({ text }: { text: string }) => (
  <LiveRegion style={styles.region}>
    {text !== '' && <CustomText style={styles.unseen}>{text}</CustomText>}
  </LiveRegion>
);

const styles = StyleSheet.create({
  region: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
  unseen: { color: colors.transparent },
});
