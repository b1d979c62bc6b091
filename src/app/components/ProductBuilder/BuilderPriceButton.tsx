/*
 * Provides the button that leads a builder to its next step, in two layers. BuilderPriceButton
 * limits how often a press counts and merges the loading states, then passes everything to
 * LinePriceButton. That gets BuilderPriceButtonView as its Button, which draws the quantity, the
 * title or a spinner, and the price.
 */
import type { AnimatedPriceButtonProps } from '@components/AnimatedPriceButton';
import { useCountingPrice } from '@components/AnimatedPriceButton/useCountingPrice';
import { CustomText } from '@components/CustomText';
import { LinePriceButton, type LinePriceButtonProps } from '@components/LinePriceButton';
import { Spinner } from '@components/Spinner';
import { Touchable } from '@components/Touchable';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useFadingSpinner } from './useFadingSpinner';

/** The time after a press in which another one is ignored, in milliseconds. */
const PAUSE = 3000;

/** The builder's button. It keeps showing the price while something loads. */
export const BuilderPriceButtonView = (props: AnimatedPriceButtonProps) => {
  // Loading blocks presses as `disabled` does, but only `disabled` turns the bar grey.
  const { title, total, quantity, loading = false, disabled = false, hidePrice = false } = props;
  const isTransitioning = useAppSelector(({ nav }) => nav.isTransitioning);
  const { price, bounce } = useCountingPrice(total);
  // isSpinning, and not `loading`, decides what is drawn. While the spinner replaces the title,
  // the aria-label keeps the button's name for screen readers.
  const { isSpinning, opacity } = useFadingSpinner(loading);
  return (
    <Touchable
      onPress={props.onPress}
      disabled={disabled || loading || isTransitioning}
      aria-label={isSpinning ? title : undefined}
      aria-busy={loading}
      style={[styles.bar, disabled && styles.off, props.style]}
    >
      {quantity !== undefined && (
        <View style={styles.bubble}>
          <CustomText greenNoLink>{quantity}</CustomText>
        </View>
      )}
      <Animated.View style={[styles.label, { opacity }]}>
        {isSpinning ? (
          <Spinner size="small" color={colors.white} />
        ) : (
          <CustomText cartButton>{title}</CustomText>
        )}
      </Animated.View>
      {total !== undefined && !hidePrice && (
        <CustomText animated cartButton style={bounce}>
          {price}
        </CustomText>
      )}
    </Touchable>
  );
};

/** The button at the bottom of a builder, which leads to the next step. */
export const BuilderPriceButton = ({ onPress, ...props }: LinePriceButtonProps) => {
  // Starts at minus infinity so that the first press always counts; with 0, a press within the
  // clock's first three seconds would be ignored. A ref takes effect at once and renders nothing
  // again.
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);

  const press = () => {
    // This clock only moves forward, so a change of the device's time can't shorten or lengthen
    // the pause.
    const now = performance.now();
    // A press 2900 ms after the last accepted one is dropped, and one after 3000 ms counts. Only
    // accepted presses are stored, so repeated tapping doesn't prolong the pause.
    if (now - pressedAt.current < PAUSE) return undefined;
    pressedAt.current = now;
    return onPress();
  };

  // `loading` and `onPress` come after the spread props, so the merged state replaces the
  // caller's: a price being fetched also counts as loading.
  return (
    <LinePriceButton
      {...props}
      loading={props.loading || props.price.isLoading}
      onPress={press}
      Button={BuilderPriceButtonView}
    />
  );
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 56,
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: colors.seaGreen,
  },
  off: { backgroundColor: colors.alto },
  bubble: {
    minWidth: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  label: { flex: 1, alignItems: 'flex-start' },
});
