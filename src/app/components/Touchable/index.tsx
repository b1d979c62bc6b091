import { type ReactNode, useRef } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'onPress' | 'style'> {
  children?: ReactNode;
  /** While a promise that it returns is open, further presses do nothing. */
  onPress?: (event: GestureResponderEvent) => unknown;
  /** While pressed. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

/** Anything that can be pressed: a button, unless it is given another role. */
export const Touchable = ({ onPress, activeOpacity = 0.8, style, ...props }: TouchableProps) => {
  const running = useRef(false);

  const press = (event: GestureResponderEvent) => {
    if (running.current) return;
    const result = onPress?.(event);
    if (!(result instanceof Promise)) return;
    running.current = true;
    result.finally(() => {
      running.current = false;
    });
  };

  return (
    <Pressable
      role="button"
      {...props}
      onPress={press}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    />
  );
};
