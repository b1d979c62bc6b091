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

const TEXT_WIDTH = WINDOW_WIDTH - 4 * INSET;

/** What may stand beside a name. */
const NOTE_WIDTH = 110;

/** How wide letters are on average, with some room for the words that don't fit into the end of a line. */
const LETTER = { name: 9.2 * fontScale, text: 6.5 * fontScale, classicText: 7.4 * fontScale };

export const MOST_LINES = { name: 3, product: 2, offer: 4, detail: 3 };

/** The lines that a text takes at most. */
export const linesOf = (text: string | null | undefined, most: number, letter = LETTER.text) =>
  Math.min(most, Math.ceil(((text ?? '').length * letter) / TEXT_WIDTH));

const linesOfName = ({ length }: string) => {
  const width = length * LETTER.name;
  return width <= TEXT_WIDTH ? 1 : Math.min(MOST_LINES.name, Math.ceil(width / (TEXT_WIDTH - NOTE_WIDTH)));
};

interface Texts {
  name: string;
  description?: string | null;
}

/** Of a card's texts, whose description may take so many lines. */
export const linesOfCard = ({ name, description }: Texts, most: number, letter?: number) => ({
  name: linesOfName(name),
  description: linesOf(description, most, letter) || 1,
});

export const linesOfClassicCard = (texts: Texts) => linesOfCard(texts, MOST_LINES.offer, LETTER.classicText);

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
