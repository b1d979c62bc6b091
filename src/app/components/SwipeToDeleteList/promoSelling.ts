interface GroupProduct {
  menuableId?: number;
  menuableType?: string;
}

/** What a promotion and the cart line that it became have in common. */
export interface PromoLine {
  offerId?: number;
  offerType?: string;
  groupProducts?: readonly GroupProduct[];
}

type Promo = PromoLine | null | undefined;

/** Whether the line holds every product of the promotion; undefined when the promotion names none. */
export const groupProductMatchFinder = (promo: Promo, line: PromoLine) =>
  promo?.groupProducts?.every(({ menuableId, menuableType }) =>
    line.groupProducts?.some(
      product => product.menuableId === menuableId && product.menuableType === menuableType,
    ),
  );

export const selectedPromoSellingFinder = (promo: Promo, line: PromoLine, match: boolean | undefined) =>
  Boolean(match && promo && promo.offerId === line.offerId && promo.offerType === line.offerType);

/** Whether a cart line is the promotion that the customer took when it was offered. */
export const isPromoFromPromoSelling = (promo: Promo, line: PromoLine) =>
  selectedPromoSellingFinder(promo, line, groupProductMatchFinder(promo, line));
