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
  /** Runs when the element is pressed. If it returns a promise, further presses do nothing until the promise ends. */
  onPress?: (event: GestureResponderEvent) => unknown;
  /** The opacity while the element is pressed. */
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

/** Browsers only let the space bar press buttons. On a checkbox it would scroll the page instead. */
const pressedBySpace = {
  onKeyDown: (event: KeyEvent) => {
    if (event.key !== ' ' || event.target !== event.currentTarget) return;
    event.preventDefault();
    if (!event.repeat) event.currentTarget.click();
  },
};

/**
 * A long press isn't possible with a keyboard. In browsers, its context menu key replaces it, as does a right click.
 */
const pressedByMenuKey = (onLongPress: (event: GestureResponderEvent) => void) => ({
  onContextMenu: (event: GestureResponderEvent) => {
    // A long touch also opens the context menu. Its long press has already been handled then.
    if (event.isDefaultPrevented()) return;
    event.preventDefault();
    onLongPress(event);
  },
});

/** Replaces `hitSlop`, which browsers don't support. A press on this invisible area counts as one on the button. */
const TouchArea = ({ slop }: { slop: number | Insets }) => {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  return <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
};

/** An element that can be pressed. Its role is "button" unless another one is given. */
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
