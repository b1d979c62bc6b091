/*
 * Draws a small cross at the end edge of its container and passes presses to the caller, which
 * does the closing.
 */
import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { scale } from '@theme/scaling';
import { strings } from '@translations/accessibility';
import { StyleSheet } from 'react-native';

interface Props {
  /**
   * Returns unknown so that handlers with any result fit.
   */
  onPress: () => unknown;
}

/** The close button in the corner of a dialog. */
export const CloseIcon = ({ onPress }: Props) => (
  <Touchable accessibilityLabel={strings.CLOSE()} hitSlop={12} onPress={onPress} style={styles.button}>
    <PictureView source={pictures.dialog_close} style={styles.icon} />
  </Touchable>
);

/**
 * The icon is small, so hitSlop widens the touch area by 12 points on each side.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-end', zIndex: 1 },
  icon: { width: scale(14), height: scale(14) },
});
