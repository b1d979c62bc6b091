import { CustomText } from '@components/CustomText';
import { colors } from '@theme/colors';
import { shadows } from '@theme/shadows';
import { StyleSheet, View } from 'react-native';
import { getStepStatus, STEP_INDICATOR_LABELS, STEP_STATUS } from './steps';

const { CURRENT, FINISHED, UNFINISHED } = STEP_STATUS;

const dotColors = {
  [CURRENT]: colors.tundora,
  [FINISHED]: colors.seaGreen,
  [UNFINISHED]: colors.alto,
};

export interface BuilderSteps {
  /** The steps' names; by default those of a pizza in halves. */
  labels?: readonly string[];
  /** The index of the current step. */
  position: number;
}

interface Props extends BuilderSteps {
  isCompleted: boolean;
}

/** Shows the progress in a builder. It is hidden if there is only one step. */
export const BuilderStepIndicator = ({ labels = STEP_INDICATOR_LABELS, position, isCompleted }: Props) => {
  if (labels.length < 2) return null;
  const colorOf = (index: number) => dotColors[getStepStatus(index, position, isCompleted)];
  const ends = `${50 / labels.length}%` as const;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={`${position + 1}. ${labels[position]}`}
      style={[styles.bar, labels.length > MOST_SPACED && styles.full]}
    >
      <View>
        <View style={[styles.line, { left: ends, right: ends }]}>
          <View style={[styles.done, { width: `${(position / (labels.length - 1)) * 100}%` }]} />
        </View>
        <View style={styles.row}>
          {labels.map((_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: steps have no other mark than their place
            <View key={index} style={[styles.dot, { backgroundColor: colorOf(index) }]}>
              <CustomText bold style={styles.number}>
                {index + 1}
              </CustomText>
            </View>
          ))}
        </View>
      </View>
      <CustomText center style={styles.label}>
        {labels[position]}
      </CustomText>
    </View>
  );
};

const SIZE = 25;

/** The maximum number of steps with space around them. More steps use the whole width. */
const MOST_SPACED = 6;

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    gap: 4,
    paddingVertical: 8,
    paddingHorizontal: 60,
    backgroundColor: colors.translucentWildSand,
    ...shadows.crustoShadow,
  },
  full: { paddingHorizontal: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-around' },
  line: { position: 'absolute', top: SIZE / 2 - 1, height: 2, backgroundColor: colors.dustyGray },
  done: { height: 2, backgroundColor: colors.seaGreen },
  dot: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center', borderRadius: SIZE / 2 },
  number: { fontSize: 16, lineHeight: 20, color: colors.white },
  label: { fontSize: 15, lineHeight: 20, color: colors.tundora },
});
