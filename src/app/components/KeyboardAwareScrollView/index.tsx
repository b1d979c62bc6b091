import type { Ref } from 'react';
import { KeyboardAvoidingView, Platform, ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

interface Props extends ScrollViewProps {
  ref?: Ref<ScrollView>;
}

/** A scroll view that keeps the field being typed into above the keyboard. */
export const KeyboardAwareScrollView = (props: Props) => {
  const scrollView = <ScrollView automaticallyAdjustKeyboardInsets {...props} />;
  if (Platform.OS !== 'android') return scrollView;
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.container}>
      {scrollView}
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({ container: { flex: 1 } });
