import { isStepActive, type Offer, type Picks } from '@services/offer/steps';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { StepTab } from './StepTab';

interface Props {
  offer: Offer;
  picks: Picks;
  current: number;
  /** Only steps that lack a product can be gone to. */
  isMending: boolean;
  onPress: (step: number) => void;
}

/** The steps of an offer. Those that are ready, and the one after them, can be gone to. */
export const StepTabBar = ({ offer, picks, current, isMending, onPress }: Props) => {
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
      {offer.groups.map((step, index) => {
        const isComplete = picks[step.id] !== undefined;
        return (
          <StepTab
            key={step.id}
            step={step}
            isSelected={index === current}
            isActive={isComplete || isStepActive(offer, picks, index)}
            isComplete={isComplete}
            isLocked={isComplete && isMending}
            onPress={() => onPress(index)}
            onLayout={({ nativeEvent }) => {
              places.current[index] = nativeEvent.layout.x;
            }}
          />
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  strip: { gap: 10, padding: 16 },
});
