import { cartItemKeyExtractor } from '@services/cart/sameLine';
import type { Promotion } from '@services/models/menu';
import { isLineOf } from '@state/cart/selectors';
import { useAppSelector } from '@state/hooks';
import { shouldShowOrderBuilder } from '@state/settings/switches';
import { shallowEqual } from 'react-redux';
import { OfferCartLine } from './OfferCartLine';
import { OfferItem } from './OfferItem';
import { OrderBuilderOfferItem } from './OrderBuilderOfferItem';

/** An offer of the menu. Classic ones, and those for certain levels, are followed by their combos in the cart. */
export const MenuOffer = ({ offer }: { offer: Promotion }) => {
  const isClassic = !useAppSelector(shouldShowOrderBuilder);
  const lines = useAppSelector(({ cart }) => cart.prices.items.filter(isLineOf(offer)), shallowEqual);
  const Card = isClassic ? OfferItem : OrderBuilderOfferItem;
  return (
    <>
      <Card offer={offer} />
      {(isClassic || Boolean(offer.loyaltyLevels?.length)) &&
        lines.map(line => (
          <OfferCartLine key={cartItemKeyExtractor(line)} line={line} isClassic={isClassic} />
        ))}
    </>
  );
};
