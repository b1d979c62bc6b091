import type { Ref } from 'react';
import { Platform, ScrollView, type ScrollViewProps } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** The distance between the field and the keyboard. iPhones add some themselves. */
  keyboardOffset?: number;
}

/** A scroll view that keeps the focused field above the keyboard. */
export const KeyboardAwareScrollView = ({ keyboardOffset = 0, ...props }: Props) => {
  const scrollView = <ScrollView automaticallyAdjustKeyboardInsets {...props} />;
  return Platform.OS === 'android' ? (
    <AboveKeyboard offset={keyboardOffset}>{scrollView}</AboveKeyboard>
  ) : (
    scrollView
  );
};
