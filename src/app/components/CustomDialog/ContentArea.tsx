import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface Props {
  /** Whether the whole content scrolls. If a part of it scrolls by itself, this is false. */
  scrollable: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The content of a dialog's card, limited to the card's height. */
export const ContentArea = ({ scrollable, style, children }: Props) =>
  scrollable ? (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.room}
      contentContainerStyle={[styles.content, style]}
    >
      {children}
    </ScrollView>
  ) : (
    <View style={[styles.room, styles.content, style]}>{children}</View>
  );

const styles = StyleSheet.create({
  room: { flexGrow: 0, flexShrink: 1 },
  content: { width: '100%', gap: 8, paddingTop: 20, paddingHorizontal: 20, paddingBottom: 10 },
});
