/*
 * Animates two progress bars between three level medals. The percentages come in as a prop and the
 * level names from the store; an effect turns the percentages into one animation, which fills the
 * silver bar first and then the gold one.
 */
import { LevelMedal } from '@components/LevelMedal';
import { LOYALTY_LEVELS } from '@constants/loyalty';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { scale } from '@theme/scaling';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

const DURATION = 850;

/**
 * A level without an entry in progress gives undefined, which the default turns into an empty bar.
 */
const moveTo = (value: Animated.Value, toValue = 0) =>
  // The native driver can't animate a width.
  Animated.timing(value, { toValue, duration: DURATION, useNativeDriver: false });

const Bar = ({ progress }: { progress: Animated.Value }) => {
  // Clamping keeps the fill inside its track: a progress of 130 still gives 100%.
  const width = progress.interpolate({
    inputRange: [0, 100],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });
  return (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, { width }]} />
    </View>
  );
};

interface Props {
  /** The progress towards each level as a percentage. */
  progress: Partial<Record<number, number>>;
}

/** Three bars that show the way from bronze to silver and gold. */
export const LevelBars = ({ progress }: Props) => {
  // The lazy initial state creates each value once and keeps it across renders, so a bar moves on
  // from where it stands.
  const [silver] = useState(() => new Animated.Value(0));
  const [gold] = useState(() => new Animated.Value(0));
  const levels = useAppSelector(({ loyalties }) => loyalties.loyaltyLevels);

  // The whole run takes two durations, 1.7 seconds. The cleanup stops it when progress changes or
  // the bars unmount, so that an old run can't compete with a new one. Progress is compared by
  // identity, so a new object starts another run even with equal numbers.
  useEffect(() => {
    const run = Animated.sequence([
      moveTo(silver, progress[LOYALTY_LEVELS.SILVER]),
      moveTo(gold, progress[LOYALTY_LEVELS.GOLD]),
    ]);
    run.start();
    return () => run.stop();
  }, [silver, gold, progress]);

  const medalOf = (wanted: number) => (
    <LevelMedal level={wanted} name={levels.find(({ level }) => level === wanted)?.name} size={MEDAL_SIZE} />
  );

  return (
    <View style={styles.row}>
      {medalOf(LOYALTY_LEVELS.BRONZE)}
      <Bar progress={silver} />
      {medalOf(LOYALTY_LEVELS.SILVER)}
      <Bar progress={gold} />
      {medalOf(LOYALTY_LEVELS.GOLD)}
    </View>
  );
};

/**
 * Components above may use this constant because they read it while rendering, after the module
 * has been evaluated.
 */
const MEDAL_SIZE = scale(45);
const BAR_HEIGHT = 8;

/**
 * The top margin centres the track on the medals: for a medal of 48, (48 - 8) / 2 = 20.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch', marginTop: 5, marginBottom: 15 },
  track: {
    flex: 1,
    height: BAR_HEIGHT,
    marginTop: (MEDAL_SIZE - BAR_HEIGHT) / 2,
    marginHorizontal: 15,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.oceanGreenSoft,
  },
  fill: { height: '100%', borderRadius: 8, backgroundColor: colors.oceanGreen },
});
