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
  /** The style, which overrides all flags. With `animated`, it may contain animated values. */
  style?: ComponentProps<typeof Animated.Text>['style'];
  /** Runs when the text is pressed. Screen readers then read the text as a link. */
  onPress?: () => void;
  animated?: boolean;
  /** Further properties of React Native's text, such as the number of lines. */
  textProps?: TextProps & RefAttributes<Text>;
}

/** Browsers only let the Enter key press a link that has an address, and these have none. */
const pressedByEnter = (onPress: () => void) => ({
  onKeyDown: (event: { key: string }) => {
    if (event.key === 'Enter') onPress();
  },
});

/** The text component on which the themed ones are built. */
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

// Without this, browsers never make a text in a row narrower than its longest word, and it may leave its box.
const styles = StyleSheet.create({ text: { minWidth: 0 } });
