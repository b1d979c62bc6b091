import { moveAnimation, scaleAnimation, valueAnimation } from '@theme/animations';
import { formatMoney } from '@utils/money';
import { useEffect, useRef, useState } from 'react';
import { Animated, type EasingFunction } from 'react-native';

const GROWN = 1.25;
const SHIFTED = -5;

/** The amount as a text that counts its way to each new total, and how far it has bounced. */
export const useCountingPrice = (
  total: number,
  format: (amount: number) => string = formatMoney,
  easing?: EasingFunction,
) => {
  const [amount] = useState(() => new Animated.Value(total));
  const [scale] = useState(() => new Animated.Value(1));
  const [position] = useState(() => new Animated.Value(0));
  const [price, setPrice] = useState(() => format(total));
  const lastTotal = useRef(total);

  useEffect(() => {
    const listener = amount.addListener(({ value }) => setPrice(format(value)));
    return () => amount.removeListener(listener);
  }, [amount, format]);

  useEffect(() => {
    if (total === lastTotal.current) return;
    lastTotal.current = total;
    const counting = valueAnimation(amount, total, easing);
    const bouncing = Animated.sequence([
      Animated.parallel([scaleAnimation(scale, GROWN), moveAnimation(position, SHIFTED)]),
      Animated.parallel([scaleAnimation(scale), moveAnimation(position)]),
    ]);
    // Each for itself: a spinner in the text's place ends the bounce, but not the count.
    counting.start();
    bouncing.start();
    return () => {
      counting.stop();
      bouncing.stop();
    };
  }, [total, amount, easing, scale, position]);

  return { price, bounce: { transform: [{ scale }, { translateX: position }] } };
};
