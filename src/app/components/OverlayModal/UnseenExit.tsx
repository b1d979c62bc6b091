import { Touchable } from '@components/Touchable';
import { strings } from '@translations/accessibility';
import { StyleSheet } from 'react-native';

/** The last child of a window without a button that closes it: readers can't press beside its content. */
export const UnseenExit = ({ onPress }: { onPress: () => void }) => (
  <Touchable aria-label={strings.CLOSE()} onPress={onPress} style={styles.area} />
);

const styles = StyleSheet.create({
  area: { position: 'absolute', top: 0, left: 0, right: 0, height: '5%' },
});
