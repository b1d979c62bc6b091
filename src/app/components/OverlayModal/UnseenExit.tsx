import { Touchable } from '@components/Touchable';
import { strings } from '@translations/accessibility';
import { StyleSheet } from 'react-native';

/**
 * An invisible button that closes a window. Screen readers need it in windows without a visible one, because they can't
 * press outside the content. It must be the last child.
 */
export const UnseenExit = ({ onPress }: { onPress: () => void }) => (
  <Touchable aria-label={strings.CLOSE()} onPress={onPress} style={styles.area} />
);

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, left: 0, right: 0, height: '5%' },
});
