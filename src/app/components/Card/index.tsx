/*
 * Draws its children on a raised white panel with rounded corners.
 */
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/**
 * `style` is applied after the card's own style, so a caller can override the background, corners
 * or shadow as well as add to them.
 */
interface Props {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** A white panel, slightly raised. */
export const Card = ({ children, style }: Props) => <View style={[styles.card, style]}>{children}</View>;

const styles = StyleSheet.create({
  card: {
    backgroundColor: colors.white,
    borderRadius: 4,
    ...shadow({ y: 2, opacity: 0.1, radius: 2, elevation: 2 }),
  },
});
