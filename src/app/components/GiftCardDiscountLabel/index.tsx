import { Tag } from '@components/Tag';
import { hasGiftCardDiscount } from '@services/cart/giftCards';
import { useAppSelector } from '@state/hooks';

interface Props {
  /** The price that was paid for the card. */
  price: number;
}

/** A label for a gift card that was sold below its value. */
export const GiftCardDiscountLabel = ({ price }: Props) => {
  const settings = useAppSelector(state => state.settings.settings);
  if (!settings.giftCardsDiscountTitle || !hasGiftCardDiscount(settings, price)) return null;
  return <Tag tagSuccess text={settings.giftCardsDiscountTitle} />;
};
