import type { Promotion } from '@services/models/menu';
import { quantityOfOffer } from '@state/cart/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { openOffer } from '@state/offer/open';
import { memo } from 'react';
import { MOST_LINES } from '../heights';
import { moneyText } from '../priceText';
import { strings } from '../strings';
import { CardFrame } from './CardFrame';
import { LevelBadge } from './LevelBadge';

/** An offer of the menu, which a press lets the customer put together. Some are for certain levels only. */
export const OrderBuilderOfferItem = memo(({ offer }: { offer: Promotion }) => {
  const dispatch = useAppDispatch();
  const quantity = useAppSelector(state => quantityOfOffer(state, offer));
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const ownLevel = useAppSelector(({ auth }) => auth.currentUser?.loyaltyLevel ?? 0);
  const level = offer.loyaltyLevels?.[0]?.level;
  const isLocked = level !== undefined && level > ownLevel;
  const price = strings.FROM_PRICE(moneyText(offer.minPrice ?? offer.price));
  return (
    <CardFrame
      name={offer.name}
      description={offer.description}
      mostLines={MOST_LINES.offer}
      pictures={offer.pictures}
      multiplier={offer.loyaltyMultiplier}
      quantity={quantity}
      level={level}
      obstacle={isLocked && <LevelBadge level={level} />}
      buttonText={offer.discount && level === undefined ? strings.DISCOUNT(offer.discount) : price}
      disabled={level === undefined ? isBusy : isLocked}
      onPress={() => dispatch(openOffer(offer))}
    />
  );
});
OrderBuilderOfferItem.displayName = 'OrderBuilderOfferItem';
