import { WINDOW_WIDTH } from '@constants/device';
import { detailsOf } from '@services/cart/lineTexts';
import type { OfferLine } from '@services/models/cart';
import type { MenuEntry, Promotion } from '@services/models/menu';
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

/** So many letters surely fit into a line, though words that don't fit leave its end empty. */
const LETTERS = (WINDOW_WIDTH - 4 * INSET) / (6.5 * fontScale);

export const linesOf = (text: string | null | undefined, most: number) =>
  Math.min(most, Math.ceil((text ?? '').length / LETTERS));

export const MOST_LINES = { product: 2, offer: 4, detail: 3 };

/** Of a card with a picture, a name, a description and a button. */
export const cardHeight = (descriptionLines: number) =>
  heights.picture + 3 * INSET + heights.name + descriptionLines * heights.text + heights.button;

export const productHeight = ({ menuable }: MenuEntry) =>
  cardHeight(linesOf(menuable.description, MOST_LINES.product));

export const offerHeight = ({ description }: Promotion) => cardHeight(linesOf(description, MOST_LINES.offer));

/** Of an offer whose price lies over its picture's lower edge. */
export const classicOfferHeight = ({ description }: Promotion) =>
  heights.picture + 36 + heights.name + linesOf(description, MOST_LINES.offer) * heights.text;

/** Of a combo of the cart. */
export const lineHeight = ({ groupProducts }: OfferLine) =>
  groupProducts
    .flatMap(detailsOf)
    .reduce(
      (sum, detail) => sum + linesOf(detail, MOST_LINES.detail) * heights.text,
      84 + heights.text + groupProducts.length * (17 + heights.text),
    );
