import type { Promotion } from '@services/models/menu';
import { isLoggedUserSelector } from '@state/auth/selectors';
import { quantityOfOffer } from '@state/cart/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { openOffer } from '@state/offer/open';
import { formatMoney } from '@utils/money';
import { memo } from 'react';
import { heights } from '../rows';
import { strings } from '../strings';
import { CardFrame } from './CardFrame';

const levelNames = [undefined, strings.BRONZE_LEVEL, strings.SILVER_LEVEL, strings.GOLD_LEVEL];

/** An offer of the menu, which a press lets the customer put together. Some are for certain levels only. */
export const OfferCard = memo(({ offer }: { offer: Promotion }) => {
  const dispatch = useAppDispatch();
  const quantity = useAppSelector(state => quantityOfOffer(state, offer));
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const isLogged = useAppSelector(isLoggedUserSelector);
  const ownLevel = useAppSelector(({ auth }) => auth.currentUser?.loyaltyLevel ?? 0);
  const level = offer.loyaltyLevels?.[0]?.level;
  const isLocked = level !== undefined && (!isLogged || level > ownLevel);
  const price = strings.FROM_PRICE(formatMoney(offer.minPrice ?? offer.price).trim());
  return (
    <CardFrame
      height={heights.offer}
      name={offer.name}
      description={offer.description}
      descriptionLines={3}
      pictures={offer.pictures}
      multiplier={offer.loyaltyMultiplier}
      quantity={quantity}
      note={isLocked ? `${strings.EXCLUSIVE()} ${levelNames[level]?.() ?? ''}`.toUpperCase() : undefined}
      buttonText={offer.discount && level === undefined ? strings.DISCOUNT(offer.discount) : price}
      disabled={isLocked || isBusy}
      onPress={() => dispatch(openOffer(offer))}
    />
  );
});
OfferCard.displayName = 'OfferCard';
