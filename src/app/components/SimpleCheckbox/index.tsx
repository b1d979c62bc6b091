/*
 * Draws a checkbox of 20 by 20 points, with a tick while it is selected. A press only calls
 * `onPress`, and the box changes when the caller passes a new `selected`.
 */
import { pictures } from '@assets';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { colors } from '@theme/colors';
import { StyleSheet } from 'react-native';

interface Props {
  selected: boolean;
  /**
   * This also runs while `loading` is set, because that changes only the look and `aria-busy`.
   */
  onPress: () => unknown;
  /** Whether to show that a change is being saved. */
  loading?: boolean;
  /** The label for screen readers. */
  accessibilityLabel: string;
}

/** A small checkbox. The caller stores its state. */
export const SimpleCheckbox = ({ selected, onPress, loading = false, accessibilityLabel }: Props) => (
  <Touchable
    role="checkbox"
    aria-checked={selected}
    aria-busy={loading}
    aria-label={accessibilityLabel}
    hitSlop={12}
    onPress={onPress}
    style={[styles.box, selected && styles.selected, loading && styles.loading]}
  >
    {selected && <PictureView source={pictures.tick} style={styles.tick} />}
  </Touchable>
);

/**
 * `loading` comes after `selected` in the style array, so a selected box turns silver inside while
 * it saves but keeps its green border and its tick.
 */
const styles = StyleSheet.create({
  box: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    borderWidth: 2,
    borderColor: colors.silver,
  },
  selected: { borderColor: colors.oceanGreen, backgroundColor: colors.oceanGreen },
  loading: { backgroundColor: colors.silver },
  tick: { width: 12, height: 12 },
});
