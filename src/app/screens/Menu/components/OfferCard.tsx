import type { Promotion } from '@services/models/menu';
import { quantityOfOffer } from '@state/cart/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { openOffer } from '@state/offer/open';
import { colors } from '@theme/colors';
import { formatMoney } from '@utils/money';
import { memo } from 'react';
import { heights } from '../rows';
import { strings } from '../strings';
import { CardFrame } from './CardFrame';

const levels = [
  undefined,
  { name: strings.BRONZE_LEVEL, color: colors.loyaltyBronzeDark },
  { name: strings.SILVER_LEVEL, color: colors.loyaltySilverDark },
  { name: strings.GOLD_LEVEL, color: colors.loyaltyGoldDark },
];

/** An offer of the menu, which a press lets the customer put together. Some are for certain levels only. */
export const OfferCard = memo(({ offer }: { offer: Promotion }) => {
  const dispatch = useAppDispatch();
  const quantity = useAppSelector(state => quantityOfOffer(state, offer));
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const ownLevel = useAppSelector(({ auth }) => auth.currentUser?.loyaltyLevel ?? 0);
  const level = offer.loyaltyLevels?.[0]?.level;
  const look = levels[level ?? 0];
  const isLocked = level !== undefined && level > ownLevel;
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
      note={isLocked ? `${strings.EXCLUSIVE()} ${look?.name() ?? ''}`.toUpperCase() : undefined}
      buttonText={offer.discount && level === undefined ? strings.DISCOUNT(offer.discount) : price}
      level={look && { color: look.color, stars: level ?? 0 }}
      disabled={isLocked || (isBusy && level === undefined)}
      onPress={() => dispatch(openOffer(offer))}
    />
  );
});
OfferCard.displayName = 'OfferCard';
