/*
 * Draws a thin horizontal line, optionally after a text and an element of the caller's choice. The
 * line takes the width that these leave free.
 */
import { DesignSystemText } from '@components/DesignSystemText';
import { colors } from '@theme/colors';
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

interface Props {
  /** A text before the line. */
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  /** Renders an element between the text and the line. */
  rightComponent?: () => ReactElement;
  style?: StyleProp<ViewStyle>;
  /** The line's style. */
  separatorStyle?: StyleProp<ViewStyle>;
}

/**
 * `Boolean` turns an empty text into `false`, because React Native accepts no bare string inside a
 * `View`.
 */
export const Separator = ({ text, textStyle, rightComponent, style, separatorStyle }: Props) => (
  <View style={[styles.row, style]}>
    {Boolean(text) && (
      <DesignSystemText xsBodyBold style={[styles.text, textStyle]}>
        {text}
      </DesignSystemText>
    )}
    {rightComponent?.()}
    <View style={[styles.line, Boolean(text) && styles.lineAfterText, separatorStyle]} />
  </View>
);

/**
 * The gap of 10 before the line comes only with a text, so a `rightComponent` without one has to
 * bring its own.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  text: { flexShrink: 1 },
  line: { flex: 1, width: '100%', height: 1, alignSelf: 'center', backgroundColor: colors.separator },
  lineAfterText: { marginLeft: 10 },
});
