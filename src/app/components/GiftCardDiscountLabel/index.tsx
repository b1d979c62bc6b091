import { Tag } from '@components/Tag';
import { hasGiftCardDiscount } from '@services/cart/giftCards';
import { useAppSelector } from '@state/hooks';

interface Props {
  /** That was paid for the card. */
  price: number;
}

/** Marks a gift card that was had for less than it holds. */
export const GiftCardDiscountLabel = ({ price }: Props) => {
  const settings = useAppSelector(state => state.settings.settings);
  if (!settings.giftCardsDiscountTitle || !hasGiftCardDiscount(settings, price)) return null;
  return <Tag tagSuccess text={settings.giftCardsDiscountTitle} />;
};
