/*
 * Holds the looks of CustomButton: fixed styles for its parts, and tables keyed by flag for the
 * bar and the label. The button looks up its properties in these tables in the order of `FLAGS`,
 * so that order settles which flag wins where two set the same value.
 */
import { colors } from '@theme/colors';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

/** The flags in the order in which their styles are applied. */
export const FLAGS = [
  'borderless',
  'primaryBtn',
  'secondaryBtn',
  'disabled',
  'bold',
  'error',
  'center',
  'left',
  'right',
  'normal',
  'uppercase',
  'capitalize',
] as const;

/**
 * With `secondaryBtn` and `disabled`, the border goes from 2 to 0 and the background from white to
 * alto, because `disabled` comes later in `FLAGS`.
 */
export const barStyles = StyleSheet.create<Record<string, ViewStyle>>({
  borderless: {
    borderWidth: 0,
    backgroundColor: colors.transparent,
    height: 30,
    alignSelf: 'center',
  },
  primaryBtn: { backgroundColor: colors.seaGreen, borderRadius: 4 },
  secondaryBtn: { borderWidth: 2, borderColor: colors.alto, backgroundColor: colors.white },
  disabled: { backgroundColor: colors.alto, borderWidth: 0 },
});

export const labelStyles = StyleSheet.create<Record<string, TextStyle>>({
  borderless: { textDecorationLine: 'none', color: colors.success700 },
});

/**
 * Both sides get this as soon as one of them is filled, so the equal shares keep the title in the
 * middle.
 */
const slot: ViewStyle = { flex: 0.25, justifyContent: 'center', marginHorizontal: 10 };

export const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    height: 50,
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 4,
  },
  loading: { justifyContent: 'center' },
  left: { ...slot, alignItems: 'flex-start' },
  right: { ...slot, alignItems: 'flex-end' },
  center: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  label: { flexShrink: 1 },
  icon: { width: 30, height: 30 } satisfies ImageStyle,
});
