import { UnseenNews } from '@components/LiveRegion/UnseenNews';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/accessibility';

/** Announces to screen readers how many products are in the cart, which others see at the bottom of the screen. */
export const CartNews = () => {
  const quantity = useAppSelector(({ cart }) => cart.prices.quantity ?? 0);
  return <UnseenNews text={quantity > 0 ? strings.IN_CART(quantity) : ''} />;
};
