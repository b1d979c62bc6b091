import { LinePriceButton, type LinePriceButtonProps } from '@components/LinePriceButton';
import { colors } from '@theme/colors';
import { useRef } from 'react';
import { StyleSheet } from 'react-native';

/** For so long after a press, in milliseconds, there is no second one. */
const PAUSE = 3000;

/** The bar at the bottom of a builder, which leads on. */
export const BuilderPriceButton = ({ onPress, ...props }: LinePriceButtonProps) => {
  const pressedAt = useRef(Number.NEGATIVE_INFINITY);

  const press = () => {
    const now = performance.now();
    if (now - pressedAt.current < PAUSE) return undefined;
    pressedAt.current = now;
    return onPress();
  };

  return <LinePriceButton {...props} onPress={press} style={[styles.bar, props.disabled && styles.off]} />;
};

const styles = StyleSheet.create({
  // It doesn't fade while the screen changes.
  bar: { borderRadius: 0, borderWidth: 0, backgroundColor: colors.oceanGreen, opacity: 1 },
  off: { backgroundColor: colors.alto },
});
