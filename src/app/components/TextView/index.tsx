import type { ComponentProps, ReactNode, RefAttributes } from 'react';
import {
  Animated,
  Platform,
  type StyleProp,
  StyleSheet,
  Text,
  type TextProps,
  type TextStyle,
} from 'react-native';

export interface TextViewProps {
  children?: ReactNode;
  /** Comes last, so it beats every flag. With `animated` it may hold animated values. */
  style?: ComponentProps<typeof Animated.Text>['style'];
  /** Makes the text a link. */
  onPress?: () => void;
  animated?: boolean;
  /** All else that the text view takes, such as its number of lines. */
  textProps?: TextProps & RefAttributes<Text>;
}

/** Browsers press a link by key only where it has an address. */
const pressedByEnter = (onPress: () => void) => ({
  onKeyDown: (event: { key: string }) => {
    if (event.key === 'Enter') onPress();
  },
});

/** What the themed texts have in common. */
export const TextView = ({ animated = false, textProps, style, onPress, children }: TextViewProps) => {
  const props = {
    ...(onPress && { role: 'link' as const }),
    ...(onPress && Platform.OS === 'web' && pressedByEnter(onPress)),
    ...textProps,
    onPress,
    children,
  };
  return animated ? (
    <Animated.Text {...props} style={[styles.text, style]} />
  ) : (
    <Text {...props} style={[styles.text, style as StyleProp<TextStyle>]} />
  );
};

// In browsers a text in a row is as wide as its longest word, and leaves its box.
const styles = StyleSheet.create({ text: { minWidth: 0 } });
