/*
 * Maps the flags of a text to styles, most of them taken from `fonts`. The order of the table
 * becomes the order of `textVariants`, and `getCustomStyles` keeps the order of the names it gets.
 * With `title` and `white` both set, `white` comes later and its colour replaces that of the
 * title; `modalTitle` comes after `white` and would win over it.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { colors } from './colors';
import { fonts } from './fonts';

/** The order matters: if two flags contradict each other, the later one counts. */
const variantStyles = {
  bold: fonts.bold,
  borderless: { textDecorationLine: 'none' },
  capitalize: { textTransform: 'capitalize' },
  center: { textAlign: 'center' },
  disabledButton: fonts.disabledButtonTextFont,
  disabledText: { color: colors.alto },
  divider: fonts.dividerAndSectionFont,
  dividerSmall: fonts.dividerSmallFont,
  dividerSmallBold: fonts.dividerSmallBoldFont,
  disclaimer: fonts.disclaimer,
  error: fonts.textFieldErrorFont,
  fistHeadingFont: fonts.fistHeadingFont,
  greenNoLink: fonts.greenTextNoLinkFont,
  important12: fonts.importantText12Font,
  important13: fonts.importantText13Font,
  justify: { textAlign: 'justify' },
  left: { textAlign: 'left' },
  link: fonts.linkFont,
  normal: { fontWeight: 'normal' },
  price: fonts.priceFont,
  primary: fonts.primaryTextAndInputFont,
  primaryButton: fonts.primaryButtonTextFont,
  primaryButtonRegular: fonts.primaryButtonRegularTextFont,
  primaryButtonBold: fonts.primaryButtonBoldTextFont,
  primaryLink: fonts.primaryLinkFont,
  cartButton: fonts.cartButton,
  quarterHeadingFont: fonts.quarterHeadingFont,
  right: { textAlign: 'right' },
  secondary: fonts.secondaryTextFont,
  secondaryLink: fonts.secondaryLinkFont,
  secondHeadingFont: fonts.secondHeadingFont,
  section: fonts.dividerAndSectionFont,
  selector: fonts.selectorAndTabFont,
  subtitle: fonts.subtitleFont,
  tab: fonts.selectorAndTabFont,
  thirdHeadingFont: fonts.thirdHeadingFont,
  title: fonts.titleFont,
  uppercase: { textTransform: 'uppercase' },
  category: fonts.categoryFont,
  orderCategory: fonts.orderBuilderCategory,
  light: fonts.light,
  oceanGreenColor: { color: colors.seaGreen },
  tundoraColor: { color: colors.tundora },
  white: { color: colors.white },
  orangePeelColor: { color: colors.orangePeel },
  modalTitle: fonts.modalTitleFont,
  delta: fonts.deltaFont,
} satisfies Record<string, TextStyle>;

export type TextVariant = keyof typeof variantStyles;

/**
 * `Object.keys` keeps the order in which such names were written, so sorting the table would
 * change which flag wins.
 */
export const textVariants = Object.keys(variantStyles) as TextVariant[];

/**
 * These colours are kept out of `TextVariant` and `textVariants`, and can be reached only through
 * `textStyles`.
 */
const colorStyles = {
  thunderbirdColor: { color: colors.thunderbird },
  emperorColor: { color: colors.emperor },
  doveGrayColor: { color: colors.doveGray },
  boulderColor: { color: colors.boulder },
};

/**
 * A variant called `base` would replace the base style, since the variants are spread in after it.
 * The keys are typed as plain strings, so the compiler doesn't notice a misspelt name.
 */
export const textStyles = StyleSheet.create<Record<string, TextStyle>>({
  base: { ...fonts.baseFont, backgroundColor: colors.transparent },
  ...variantStyles,
  ...colorStyles,
});
