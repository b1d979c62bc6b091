/*
 * Turns a price proposal into the title parts, message, pictures and price flag that the dialog
 * displays. The proposal's type picks the case, and the amounts and names in it fill the texts.
 */
import { pictures } from '@assets';
import type { DynamicPricesContent } from '@state/dialog/contents';
import { formatMoneyInText } from '@utils/money';
import { strings } from './strings';

interface Description {
  /** The title in three parts, which include the spaces between them. */
  titleBeggining: string;
  /**
   * The part that the dialog prints in red, here the item's name.
   */
  titleMiddle?: string;
  titleEnd?: string;
  message?: string;
  /**
   * A number because React Native's bundler turns a required image into a numeric asset id.
   */
  image: number;
  icon: number;
  /**
   * Lets the dialog show the price and the saving; a price of 0 still hides them.
   */
  showPriceSaved: boolean;
}

/** Returns the texts for each kind of proposal. */
export const getDynamicPricesModalData = (proposal: DynamicPricesContent): Description => {
  const { price } = proposal;
  switch (proposal.type) {
    case 'comboDetected': {
      // A missing offersAmount counts as one offer, so only 2 or more give the plural texts.
      const several = (proposal.offersAmount ?? 1) > 1;
      const { itemsNames } = proposal;
      return {
        titleBeggining: several ? strings.COMBOS_DETECTED_TITLE() : strings.COMBO_DETECTED_TITLE(),
        message: several
          ? strings.COMBOS_DETECTED_MESSAGE(itemsNames)
          : strings.COMBO_DETECTED_MESSAGE(itemsNames),
        image: pictures.combo_detected,
        icon: pictures.ic_promo,
        showPriceSaved: true,
      };
    }
    // The title already carries the price, so showPriceSaved is off. A price of 0 has its own
    // ending, which says the item is free instead of naming an amount.
    case 'offerCompletions':
      return {
        titleBeggining: strings.OFFER_COMPLETIONS_TITLE_BEGGINING(),
        titleMiddle: proposal.itemName,
        titleEnd:
          price > 0
            ? strings.OFFER_COMPLETIONS_TITLE_END(formatMoneyInText(price))
            : strings.OFFER_COMPLETIONS_TITLE_END_FREE(),
        image: pictures.combo_missing_item,
        icon: pictures.ic_coupon,
        showPriceSaved: false,
      };
    case 'appliedPromos':
      return {
        titleBeggining: strings.APPLIED_PROMOS_TITLE(formatMoneyInText(price)),
        titleMiddle: proposal.itemName,
        titleEnd: strings.APPLIED_PROMOS_TITLE_END(),
        image: pictures.special_price,
        icon: pictures.ic_promo,
        showPriceSaved: true,
      };
  }
};
