import { pictures } from '@assets';
import { DesignSystemText } from '@components/DesignSystemText';
import { PictureView } from '@components/PictureView';
import { Touchable } from '@components/Touchable';
import { byCountry } from '@constants/countries';
import { isStepActive, type Offer, type Picks, stepKind, stepLabel } from '@services/offer/steps';
import { colors } from '@theme/colors';
import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

const chilean = {
  pizza: pictures.step_pizza_cl,
  dessert: pictures.step_dessert_cl,
  drink: pictures.step_drink_cl,
  side: pictures.step_side_cl,
  optional: pictures.step_optional,
};

const iberian = {
  pizza: pictures.step_pizza_es,
  dessert: pictures.step_dessert_es,
  drink: pictures.step_drink_es,
  side: pictures.step_side_es,
  optional: pictures.step_optional_es,
};

const coloured = byCountry(
  { cl: chilean, es: iberian, pt: iberian },
  {
    pizza: pictures.step_pizza,
    dessert: pictures.step_dessert,
    drink: pictures.step_drink,
    side: pictures.step_side,
    optional: pictures.step_optional,
  },
);

const grey = {
  pizza: pictures.step_pizza_grey,
  dessert: pictures.step_dessert_grey,
  drink: pictures.step_drink_grey,
  side: pictures.step_side_grey,
  optional: pictures.step_optional_grey,
};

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
        const isActive = isStepActive(offer, picks, index);
        const isSelected = index === current;
        const isReady = picks[step.id] !== undefined;
        const isLocked = isReady && isMending;
        return (
          <Touchable
            key={step.id}
            role="tab"
            aria-selected={isSelected}
            disabled={!isActive || isLocked}
            onPress={() => onPress(index)}
            onLayout={({ nativeEvent }) => {
              places.current[index] = nativeEvent.layout.x;
            }}
            style={[
              styles.tab,
              (isReady || isSelected) && styles.ready,
              isSelected && styles.selected,
              isLocked && styles.locked,
            ]}
          >
            <PictureView source={(isActive ? coloured : grey)[stepKind(step)]} style={styles.drawing} />
            <DesignSystemText xsLabel style={[!isActive && styles.later, isSelected && styles.selectedLabel]}>
              {stepLabel(step)}
            </DesignSystemText>
            {isReady && <PictureView source={pictures.step_check} style={styles.check} />}
          </Touchable>
        );
      })}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  bar: { flexGrow: 0 },
  strip: { gap: 10, padding: 16 },
  tab: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderColor: colors.lightGray,
    borderRadius: 8,
  },
  ready: { borderColor: colors.success500 },
  selected: { backgroundColor: colors.success50 },
  locked: { opacity: 0.4 },
  drawing: { width: 24, height: 24 },
  later: { color: colors.silver },
  selectedLabel: { color: colors.success600 },
  check: { position: 'absolute', top: -8, right: -8, width: 16, height: 16 },
});
