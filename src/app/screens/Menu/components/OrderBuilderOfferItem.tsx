/*
 * Gathers what a card shows of an offer into one set of props and picks the card for it. An offer
 * with a loyalty level goes to LoyaltyOfferItem, any other to CardFrame.
 */
import type { Promotion } from '@services/models/menu';
import { cartOfferQuantitySelector } from '@state/cart/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { openOffer } from '@state/offer/open';
import { memo } from 'react';
import { moneyText } from '../priceText';
import { strings } from '../strings';
import { CardFrame } from './CardFrame';
import { LoyaltyOfferItem } from './LoyaltyOfferItem';

/** The card of an offer, which opens the order builder. Some offers are only for certain levels. */
export const OrderBuilderOfferItem = memo(({ offer }: { offer: Promotion }) => {
  const dispatch = useAppDispatch();
  const quantity = useAppSelector(state => cartOfferQuantitySelector(state, offer));
  // Only the first level counts. The later check is against undefined, so a level of 0 would still
  // choose the loyalty card.
  const level = offer.loyaltyLevels?.[0]?.level;
  const frame = {
    name: offer.name,
    description: offer.description,
    mostLines: 4,
    pictures: offer.pictures,
    multiplier: offer.loyaltyMultiplier,
    quantity,
    buttonText: strings.FROM_PRICE(moneyText(offer.minPrice ?? offer.price)),
    onPress: () => dispatch(openOffer(offer)),
  };
  if (level !== undefined) return <LoyaltyOfferItem {...frame} level={level} />;
  // Spread after frame, this replaces the button's price text with the discount; the empty object
  // leaves the price.
  const discount = offer.discount ? { buttonText: strings.DISCOUNT(offer.discount) } : {};
  return <CardFrame {...frame} {...discount} />;
});
OrderBuilderOfferItem.displayName = 'OrderBuilderOfferItem';
