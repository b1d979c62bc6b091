import { CustomText } from '@components/CustomText';
import { Icon } from '@components/Icon';
import { colors } from '@theme/colors';
import { strings } from '@translations/pizzas';
import { StyleSheet, View } from 'react-native';

const LABELS = [strings.BASE(), strings.HALF(1), strings.HALF(2)];

interface Props {
  /** The step being taken, from 0. */
  position: number;
  isCompleted: boolean;
}

/** How far a pizza of two halves has come. */
export const StepIndicator = ({ position, isCompleted }: Props) => (
  <View style={styles.row} accessible role="progressbar" aria-label={LABELS[position]}>
    <View style={styles.line}>
      <View style={[styles.done, { width: `${(position / (LABELS.length - 1)) * 100}%` }]} />
    </View>
    {LABELS.map((label, index) => {
      const isFinished = index < position || (index === position && isCompleted);
      const isReached = index <= position;
      return (
        <View key={label} style={styles.step}>
          <View style={[styles.circle, isReached && styles.reached, isFinished && styles.finished]}>
            {isFinished ? (
              <Icon name="checkmark" size={18} color={colors.white} />
            ) : (
              <CustomText bold style={isReached && styles.reachedText}>
                {index + 1}
              </CustomText>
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

const SIZE = 36;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 16 },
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
  },
  reached: { borderColor: colors.oceanGreen },
  finished: { backgroundColor: colors.seaGreen, borderColor: colors.seaGreen },
  label: { fontSize: 13, lineHeight: 18 },
  reachedText: { color: colors.seaGreen },
});
