/*
 * Defines the fonts of the app by name, each made by `fontMaker` from a size, a weight and
 * sometimes a colour. The type scale crosses six sizes with four kinds, while the older style of
 * entry names a single use and groups it by typeface and colour. All of them end up in `fonts`,
 * from which text styles and input fields take theirs. Everything is computed once, when the
 * module loads.
 */
import { colors } from './colors';
import {
  BOLD,
  type FontStyle,
  fontMaker,
  LABEL_LINE_HEIGHT_FACTOR,
  MEDIUM_CONDENSED,
  REGULAR,
  SIZES,
  type WeightName,
} from './typography';

/**
 * These must match the suffixes that `kindsOf` writes. The cast there hides a difference, so a
 * kind added only here would compile and be `undefined` at run time.
 */
type Kind = 'Body' | 'BodyBold' | 'Heading' | 'Label';

/**
 * `kindsOf('xs', SIZES.XS)` yields `xsBody`, `xsBodyBold`, `xsHeading` and `xsLabel`. Headings and
 * labels share size and weight and differ only in the line height factor. The cast is needed
 * because TypeScript widens computed keys to plain strings.
 */
const kindsOf = <Prefix extends string>(prefix: Prefix, size: number) =>
  ({
    [`${prefix}Body`]: fontMaker({ size }),
    [`${prefix}BodyBold`]: fontMaker({ size, weight: BOLD }),
    [`${prefix}Heading`]: fontMaker({ size, weight: MEDIUM_CONDENSED }),
    [`${prefix}Label`]: fontMaker({
      size,
      weight: MEDIUM_CONDENSED,
      lineHeightFactor: LABEL_LINE_HEIGHT_FACTOR,
    }),
  }) as Record<`${Prefix}${Kind}`, FontStyle>;

/** The type scale of the design system. */
export const typeScale = {
  ...kindsOf('xxs', SIZES.XXS),
  ...kindsOf('xs', SIZES.XS),
  ...kindsOf('s', SIZES.S),
  ...kindsOf('m', SIZES.M),
  ...kindsOf('l', SIZES.L),
  ...kindsOf('xl', SIZES.XL),
};

/**
 * The 24 names of the type scale, without the fonts named after a use, such as `baseFont`.
 */
export type ScaleFont = keyof typeof typeScale;

/** Creates fonts with the same typeface and colour, by name and size. Without a colour they have the typeface's own. */
const inFace = <Name extends string>(
  weight: WeightName,
  color: string | undefined,
  sizes: Record<Name, number>,
) =>
  Object.fromEntries(
    Object.entries<number>(sizes).map(([name, size]) => [name, fontMaker({ size, weight, color })]),
  ) as Record<Name, FontStyle>;

/**
 * The names don't always tell the look: `light`, `extraLight` and `regular` are made from the same
 * size, weight and missing colour, so exchanging them changes nothing. To give a font another
 * colour, move its name to the group of that colour.
 */
const regularFonts = {
  ...inFace(REGULAR, undefined, {
    tabBarLabel: 11,
    categoryFont: 11,
    light: 16,
    extraLight: 16,
    regular: 16,
    tipSelectorFont: 13,
    smallTipSelectorFont: 12,
    NutritionalBadgeText: 13,
  }),
  ...inFace(REGULAR, colors.doveGray, {
    baseFont: 16,
    selectorAndTabFont: 14,
    selectorAndTabFontSmallDevice: 11,
    catalogStepDescription: 13,
    loyaltyLevelText: 15,
    loyaltyLevelDescription: 14,
    info: 11,
    disclaimer: 12,
    secondaryTextFont: 14,
    avalaibleCharacters: 13,
    orderBuilderOfferItemDescription: 14,
    pizzaHeaderDescription: 15,
    orderBuilderCheckbox: 14,
    dividerSmallFont: 13,
    infoInstructions: 14,
    ingredientCheckboxTitle: 11,
    orderBuilderTooltipOption: 12,
    loyaltyItemCardDescription: 14,
    primaryTextAndInputFont: 15,
    cardFont: 16,
    paymentMethodMessage: 13,
  }),
  ...inFace(REGULAR, colors.emperor, { swipeableSelectorTitle: 13, titleLight: 20 }),
  ...inFace(REGULAR, colors.white, {
    headerLocationFont: 14,
    primaryButtonRegularTextFont: 14,
    quantityBadge: 11,
    modalNutritionalInfo: 16,
  }),
  ...inFace(REGULAR, colors.error600, { textFieldErrorFont: 12, errorText: 14 }),
  ...inFace(REGULAR, colors.success700, { secondaryLinkFont: 13 }),
  ...inFace(REGULAR, colors.basil500, { ingredientsInfoTitle: 14 }),
  ...inFace(REGULAR, colors.seaGreen, { storeDispatch: 13 }),
};

/**
 * As above, some names share one look: `bold` equals `semibold`, and `priceFontLight` equals
 * `priceFontDark`, both 16 in `doveGray`. A name's group decides its colour, so `linkFont` is 14
 * in `success700`.
 */
const boldFonts = {
  ...inFace(BOLD, undefined, {
    bold: 16,
    semibold: 16,
    deltaFont: 13,
    productCardText: 13,
    orderBuilderHeaderTitle: 22,
    catalogSectionTitle: 20,
    loyaltyGuestCta: 16,
    tagFont: 12,
    productButtonTitle: 16,
    productButtonPrice: 16,
  }),
  ...inFace(BOLD, colors.doveGray, {
    priceFont: 14,
    priceFontDark: 16,
    quarterHeadingFont: 12,
    thirdHeadingFont: 14,
    orderBuilderFooterTitle: 16,
    nutritionalTag: 12,
    catalogStepTitle: 14,
    catalogStepSubtitle: 13,
    secondaryTextBoldFont: 14,
    dividerSmallBoldFont: 13,
    subtitleFont: 16,
    titleInstructions: 15,
    modalTitleFont: 18,
    dialogHeaderTitleFont: 16,
    loyaltyTitleGray: 19,
    loyaltyItemCardTitle: 18,
    loyaltyItemCardSubtitle: 16,
    productsFont: 16,
    priceFontLight: 16,
  }),
  ...inFace(BOLD, colors.emperor, {
    dividerAndSectionFont: 18,
    headerTitleFont: 18,
    radioVariantTitle: 14,
    ingredientsTitle: 20,
    menuItemPrice: 14,
    orderBuilderOfferItemTitle: 18,
    pizzaHeaderTitle: 20,
    orderBuilderCategory: 16,
    closedStoreText: 16,
  }),
  ...inFace(BOLD, colors.tundora, {
    fistHeadingFont: 20,
    importantText12Font: 12,
    importantText13Font: 13,
    secondHeadingFont: 14,
    paymentMethod: 16,
  }),
  ...inFace(BOLD, colors.charcoal, { titleFont: 18 }),
  ...inFace(BOLD, colors.raisinBlack, { headerFont: 15 }),
  ...inFace(BOLD, colors.white, {
    disabledButtonTextFont: 14,
    headerTypeFont: 13,
    primaryButtonTextFont: 14,
    primaryButtonBoldTextFont: 14,
    tagCrustoPointsMultiplier: 14,
    cartButton: 18,
    counterMenuItem: 13,
    modalTitleHeader: 23,
  }),
  ...inFace(BOLD, colors.error600, { deleteItemsFont: 13 }),
  ...inFace(BOLD, colors.success700, { linkFont: 14, modifyLinkFont: 16, primaryLinkFont: 15 }),
  ...inFace(BOLD, colors.basil500, {
    greenTextNoLinkFont: 14,
    orderBuilderFooterPrice: 16,
    dialogTitleFont: 22,
    loyaltyTitleGreen: 23,
    catalogStepPrice: 13,
    upsellingLabel: 14,
    upsellingLabelBold: 14,
    crustoPoints: 35,
    loyaltyMenuTitle: 19,
    baseFormFooterText: 14,
    addItemsFont: 18,
  }),
  ...inFace(BOLD, colors.seaGreen, { timeDispatch: 13 }),
};

/**
 * Names must be unique across the three tables. A repeated one raises no error; the bold font
 * would silently replace the regular one.
 */
export const fonts = { ...typeScale, ...regularFonts, ...boldFonts };
