import { pictures } from '@assets';
import { CustomText } from '@components/CustomText';
import { PictureView } from '@components/PictureView';
import { getStepStatus, STEP_INDICATOR_LABELS, STEP_STATUS } from '@components/ProductBuilder/steps';
import { colors } from '@theme/colors';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';

const ICONS = [
  { current: pictures.half_base, unfinished: pictures.half_base },
  { current: pictures.half_first, unfinished: pictures.half_first_pending },
  { current: pictures.half_second, unfinished: pictures.half_second_pending },
];

interface Props {
  ref?: Ref<View>;
  /** The index of the current step. */
  position: number;
  isCompleted: boolean;
}

/** Shows the progress of a pizza in halves. */
export const HalvesStepIndicator = ({ ref, position, isCompleted }: Props) => (
  <View
    ref={ref}
    accessible
    role="progressbar"
    aria-label={STEP_INDICATOR_LABELS[position]}
    style={styles.row}
  >
    <View style={styles.line}>
      <View style={[styles.done, { width: `${(position / (ICONS.length - 1)) * 100}%` }]} />
    </View>
    {ICONS.map((icon, index) => {
      const label = STEP_INDICATOR_LABELS[index];
      const status = getStepStatus(index, position, isCompleted);
      const isReached = status !== STEP_STATUS.UNFINISHED;
      return (
        <View key={label} style={styles.step}>
          <View style={[styles.circle, isReached && styles.reached]}>
            {status === STEP_STATUS.FINISHED ? (
              <PictureView source={pictures.half_done} style={styles.finished} />
            ) : (
              <PictureView source={icon[status]} style={styles.drawing} />
            )}
          </View>
          <CustomText center style={[styles.label, isReached && styles.reachedText]}>
            {label}
          </CustomText>
        </View>
      );
    })}
  </View>
);

const SIZE = 40;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  line: {
    position: 'absolute',
    top: SIZE / 2 - 1,
    left: '16.7%',
    right: '16.7%',
    height: 2,
    backgroundColor: colors.alto,
  },
  done: { height: 2, backgroundColor: colors.oceanGreen },
  step: { flex: 1, alignItems: 'center', gap: 4 },
  circle: {
    width: SIZE,
    height: SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 3,
    borderColor: colors.alto,
    borderRadius: SIZE / 2,
    backgroundColor: colors.white,
    // The white shadow separates the circle from the line.
    boxShadow: `0 0 0 5px ${colors.white}`,
  },
  reached: { borderColor: colors.oceanGreen },
  finished: { width: 36, height: 36 },
  drawing: { width: 24, height: 24 },
  label: { fontSize: 13, lineHeight: 18 },
  reachedText: { color: colors.seaGreen },
});
