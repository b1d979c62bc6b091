import { WINDOW_WIDTH } from '@constants/device';
import { detailsOf } from '@services/cart/lineTexts';
import type { OfferLine } from '@services/models/cart';
import { moderateScale } from '@theme/scaling';
import { PixelRatio } from 'react-native';

/** Texts grow with the phone's settings. */
const fontScale = PixelRatio.getFontScale();

/** In points. That all heights of the menu are known before it is drawn lets its list jump to any place. */
export const heights = {
  title: 56 * fontScale,
  /** Of each of the pictures that lead to pizzas of one's own. */
  ownPizza: 88,
  picture: moderateScale(125),
  pointsInfo: 140 + 84 * fontScale,
  pointsRow: 26 + 24 * fontScale,
  /** Of a line of text. */
  name: 28.5 * fontScale,
  text: 21 * fontScale,
  button: 44,
  gap: 16,
};

/** What a card leaves free around its texts. */
export const INSET = 16;

/** How wide letters are on average, with some room for the words that don't fit into the end of a line. */
const letters = { name: 9.2, text: 6.5 };

/** The lines that a text takes at most. */
export const linesOf = (text: string | null | undefined, most: number, kind: keyof typeof letters = 'text') =>
  Math.min(most, Math.ceil(((text ?? '').length * letters[kind] * fontScale) / (WINDOW_WIDTH - 4 * INSET)));

export const MOST_LINES = { name: 3, product: 2, offer: 4, detail: 3 };

interface Texts {
  name: string;
  description?: string | null;
}

/** Of a card's texts, whose description may take so many lines. */
export const linesOfCard = ({ name, description }: Texts, most: number) => ({
  name: linesOf(name, MOST_LINES.name, 'name') || 1,
  description: linesOf(description, most) || 1,
});

type CardLines = ReturnType<typeof linesOfCard>;

const textHeight = (lines: CardLines) => lines.name * heights.name + lines.description * heights.text;

/** Of a card with a picture, texts and a button. */
export const cardHeight = (lines: CardLines) =>
  heights.picture + 3 * INSET + textHeight(lines) + heights.button;

/** Of an offer whose price lies over its picture's lower edge. */
export const classicCardHeight = (lines: CardLines) => heights.picture + 36 + textHeight(lines);

/** Of a combo of the cart. */
export const lineHeight = ({ groupProducts }: OfferLine) =>
  groupProducts
    .flatMap(detailsOf)
    .reduce(
      (sum, detail) => sum + linesOf(detail, MOST_LINES.detail) * heights.text,
      84 + heights.text + groupProducts.length * (17 + heights.text),
    );
