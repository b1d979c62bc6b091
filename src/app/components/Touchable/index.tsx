import { type ReactNode, type Ref, useRef } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  Platform,
  Pressable,
  type PressableProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';

export interface TouchableProps extends Omit<PressableProps, 'children' | 'onPress' | 'style'> {
  ref?: Ref<View>;
  children?: ReactNode;
  /** While a promise that it returns is open, further presses do nothing. */
  onPress?: (event: GestureResponderEvent) => unknown;
  /** While pressed. */
  activeOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

interface KeyEvent {
  key: string;
  repeat: boolean;
  target: unknown;
  currentTarget: { click: () => void };
  preventDefault: () => void;
}

/** In a browser the space bar presses only buttons by itself; on a tick box it would scroll the page. */
const pressedBySpace = {
  onKeyDown: (event: KeyEvent) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
};

/** Keys can't press long. In a browser the one for the context menu does instead, as a mouse's other button. */
const pressedByMenuKey = (onLongPress: (event: GestureResponderEvent) => void) => ({
  onContextMenu: (event: GestureResponderEvent) => {
    // A long touch asks for the menu as well, after its long press.
    if (event.isDefaultPrevented()) return;
    event.preventDefault();
    onLongPress(event);
  },
});

/** Browsers know no `hitSlop`. What lies in a button, even beyond its edges, presses it. */
const TouchArea = ({ slop }: { slop: number | Insets }) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
};

/** Anything that can be pressed: a button, unless it is given another role. */
export const Touchable = ({ onPress, activeOpacity = 0.8, style, children, ...props }: TouchableProps) => {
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
      {...(Platform.OS === 'web' && props.role && props.role !== 'button' && pressedBySpace)}
      {...(Platform.OS === 'web' &&
        props.onLongPress &&
        !props.disabled &&
        pressedByMenuKey(props.onLongPress))}
      {...props}
      onPress={press}
      style={({ pressed }) => [style, pressed && { opacity: activeOpacity }]}
    >
      {Platform.OS === 'web' && props.hitSlop ? <TouchArea slop={props.hitSlop} /> : null}
      {children}
    </Pressable>
  );
};
