import { UnseenNews } from '@components/LiveRegion/UnseenNews';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/accessibility';

/** Tells those who hear the screen what all others see at its lower end: how much is in the cart by now. */
export const CartNews = () => {
  const quantity = useAppSelector(({ cart }) => cart.prices.quantity ?? 0);
  return <UnseenNews text={quantity > 0 ? strings.IN_CART(quantity) : ''} />;
};
