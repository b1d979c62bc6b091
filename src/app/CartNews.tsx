import { UnseenNews } from '@components/LiveRegion/UnseenNews';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/accessibility';
import { useEffect, useState } from 'react';

/** The pause before an announcement, in milliseconds. Screen readers drop texts that arrive while a sheet closes. */
const PAUSE = 1000;

/** Announces the cart's contents to screen readers, as the bar at the bottom shows them to others. */
export const CartNews = () => {
  const quantity = useAppSelector(({ cart }) => cart.prices.quantity ?? 0);
  const [told, setTold] = useState(quantity);

  useEffect(() => {
    const timer = setTimeout(() => setTold(quantity), PAUSE);
    return () => clearTimeout(timer);
  }, [quantity]);

  return <UnseenNews text={told > 0 ? strings.IN_CART(told) : ''} />;
};
