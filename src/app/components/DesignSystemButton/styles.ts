import { colors } from '@theme/colors';
import { fonts } from '@theme/fonts';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { OPACITIES } from './constants';

const filled = (color: string): ViewStyle => ({ backgroundColor: color, borderColor: color });
const onFilled: TextStyle = { color: colors.white };

/** The button's style for each variant. */
export const pillStyles = StyleSheet.create<Record<string, ViewStyle>>({
  small: { paddingVertical: 6, paddingHorizontal: 12 },
  large: { paddingVertical: 16, paddingHorizontal: 24 },
  basil: filled(colors.basil500),
  grey: filled(colors.grey500),
  error: filled(colors.error500),
  success: filled(colors.success500),
  warning: filled(colors.warning500),
  sauce: filled(colors.sauce500),
  dough: filled(colors.dough500),
  garlic: filled(colors.garlic500),
  pepperoncini: filled(colors.pepperoncini500),
  white: filled(colors.white),
  black: filled(colors.black),
  primary: filled(colors.basil500),
  secondary: { backgroundColor: colors.transparent, borderColor: colors.basil500 },
  disabled: { opacity: OPACITIES.DISABLED },
  off: filled(colors.basil50),
  borderless: { borderWidth: 0 },
  borderRadiusNone: { borderRadius: 0 },
  borderTransparent: { borderColor: colors.transparent },
  link: {
    backgroundColor: colors.transparent,
    paddingVertical: 0,
    paddingHorizontal: 0,
    borderRadius: 0,
    borderWidth: 0,
    borderColor: colors.transparent,
  },
});

/** The label's style for each variant. */
export const labelStyles = StyleSheet.create<Record<string, TextStyle>>({
  small: fonts.xxsLabel,
  large: fonts.sLabel,
  basil: onFilled,
  grey: onFilled,
  error: onFilled,
  success: onFilled,
  warning: onFilled,
  sauce: onFilled,
  dough: onFilled,
  garlic: onFilled,
  pepperoncini: onFilled,
  white: { color: colors.black },
  black: onFilled,
  primary: onFilled,
  secondary: { color: colors.basil500 },
  uppercase: { textTransform: 'uppercase' },
  off: { color: colors.basil400 },
  left: { textAlign: 'left' },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
  link: { ...fonts.xsBody, color: colors.basil500 },
});

export const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.transparent,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 50,
    borderWidth: 2,
    borderColor: colors.transparent,
  },
  label: { ...fonts.sLabel, textAlign: 'center' },
  left: { marginRight: 12 },
  center: { flexShrink: 1 },
  right: { marginLeft: 12 },
});
