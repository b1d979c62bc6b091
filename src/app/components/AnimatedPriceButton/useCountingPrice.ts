import { moveAnimation, scaleAnimation, valueAnimation } from '@theme/animations';
import { formatMoney } from '@utils/money';
import { useLayoutEffect, useRef, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

const GROWN = 1.25;
const SHIFTED = -5;

/** Returns the amount as a text that counts to each new total, and the progress of its bounce. */
export const useCountingPrice = (
  total: number | undefined,
  format: (amount: number) => string = formatMoney,
  easing?: EasingFunction,
) => {
  const [amount] = useState(() => new Animated.Value(total ?? 0));
  const [scale] = useState(() => new Animated.Value(1));
  const [position] = useState(() => new Animated.Value(0));
  const [counted, setCounted] = useState(total ?? 0);
  const lastTotal = useRef(total);

  useLayoutEffect(() => {
    const listener = amount.addListener(({ value }) => setCounted(value));
    return () => amount.removeListener(listener);
  }, [amount]);

  // This must happen before the first rendering is visible, because the text is still empty.
  useLayoutEffect(() => {
    const before = lastTotal.current;
    lastTotal.current = total;
    if (total === undefined || total === before) return;
    if (before === undefined) return amount.setValue(total);
    const counting = valueAnimation(amount, total, easing);
    const bouncing = Animated.sequence([
      Animated.parallel([scaleAnimation(scale, GROWN), moveAnimation(position, SHIFTED)]),
      Animated.parallel([scaleAnimation(scale), moveAnimation(position)]),
    ]);
    // The animations run separately, because a spinner in place of the text ends only the bounce.
    counting.start();
    bouncing.start();
    return () => {
      counting.stop();
      bouncing.stop();
    };
  }, [total, amount, easing, scale, position]);

  return { price: format(counted), bounce: { transform: [{ scale }, { translateX: position }] } };
};
