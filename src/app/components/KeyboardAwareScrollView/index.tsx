import type { Ref } from 'react';
import { Platform, ScrollView, type ScrollViewProps } from 'react-native';
import { AboveKeyboard } from './AboveKeyboard';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** Between the field and the keyboard. iPhones keep some room by themselves. */
  keyboardOffset?: number;
}

/** A scroll view that keeps the field being typed into above the keyboard. */
export const KeyboardAwareScrollView = ({ keyboardOffset = 0, ...props }: Props) => {
  const scrollView = <ScrollView automaticallyAdjustKeyboardInsets {...props} />;
  return Platform.OS === 'android' ? (
    <AboveKeyboard offset={keyboardOffset}>{scrollView}</AboveKeyboard>
  ) : (
    scrollView
  );
};
