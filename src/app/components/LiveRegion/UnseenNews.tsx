import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';

/** Announces a text to screen readers only. An empty one is ignored. */
export const UnseenNews = ({ text }: { text: string }) => (
  <LiveRegion style={styles.region}>
    {text !== '' && <CustomText style={styles.unseen}>{text}</CustomText>}
  </LiveRegion>
);

const styles = StyleSheet.create({
  region: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
  unseen: { color: colors.transparent },
});
