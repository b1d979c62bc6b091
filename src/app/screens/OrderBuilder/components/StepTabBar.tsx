import { useAppSelector } from '@state/hooks';
import { stepsSelector } from '@state/offer/selectors';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { StepTab } from './StepTab';

interface Props {
  current: number;
  /** Whether only incomplete steps can be opened. */
  isMending: boolean;
  onPress: (step: number) => void;
}

/** The tabs of an offer's steps. Complete steps and the next one can be opened. */
export const StepTabBar = ({ current, isMending, onPress }: Props) => {
  const steps = useAppSelector(stepsSelector);
  const strip = useRef<ScrollView>(null);
  const places = useRef<number[]>([]);

  useEffect(() => {
    strip.current?.scrollTo({ x: Math.max(0, (places.current[current] ?? 0) - 40) });
  }, [current]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      role="tablist"
      style={styles.bar}
      contentContainerStyle={styles.strip}
    >
      {steps.map((tab, index) => (
        <StepTab
          key={tab.step.id}
          {...tab}
          isSelected={index === current}
          isLocked={tab.isComplete && isMending}
          onPress={() => onPress(index)}
          onLayout={({ nativeEvent }) => {
            places.current[index] = nativeEvent.layout.x;
          }}
        />
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  strip: { flexGrow: 1, gap: 8, padding: 16 },
});
