import { colors, type ScaleColor, scaleColors } from '@theme/colors';
import { buildColorStyles, buildFontStyles } from '@theme/flagStyles';
import { fonts, type ScaleFont, typeScale } from '@theme/fonts';
import { StyleSheet, type TextStyle } from 'react-native';

export const OPACITIES = { DISABLED: 0.25 };

export const DEFAULT_FONTS = Object.keys(typeScale) as ScaleFont[];
export const DEFAULT_COLORS = Object.keys(scaleColors) as ScaleColor[];

const variantStyles = {
  body: fonts.xsBody,
  bodyBold: fonts.xsBodyBold,
  heading: fonts.xsHeading,
  label: fonts.xsLabel,
  basil: { color: colors.basil500 },
  grey: { color: colors.grey500 },
  error: { color: colors.thunderbird },
  success: { color: colors.success500 },
  warning: { color: colors.warning500 },
  sauce: { color: colors.sauce500 },
  dough: { color: colors.dough500 },
  garlic: { color: colors.garlic500 },
  pepperoncini: { color: colors.pepperoncini500 },
  white: { color: colors.white },
  black: { color: colors.black },
  primary: { color: colors.basil500 },
  secondary: { color: colors.white },
  uppercase: { textTransform: 'uppercase' },
  disabled: { opacity: OPACITIES.DISABLED },
  left: { textAlign: 'left' },
  center: { textAlign: 'center' },
  right: { textAlign: 'right' },
} satisfies Record<string, TextStyle>;

export type TextVariant = keyof typeof variantStyles;

export const VARIANTS = Object.keys(variantStyles) as TextVariant[];

export const designSystemTextStyles = StyleSheet.create<Record<string, TextStyle>>({
  defaultText: fonts.xsBody,
  ...buildFontStyles(DEFAULT_FONTS, fonts),
  ...buildColorStyles(DEFAULT_COLORS, colors),
  ...Object.fromEntries(VARIANTS.map(name => [`${name}Text`, variantStyles[name]])),
});
