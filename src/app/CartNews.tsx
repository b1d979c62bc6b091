import { UnseenNews } from '@components/LiveRegion/UnseenNews';
import { useAppSelector } from '@state/hooks';
import { strings } from '@translations/accessibility';
import { useEffect, useState } from 'react';

/** In milliseconds. Readers drop what comes while a sheet closes and they return to what lies below it. */
const PAUSE = 1000;

/** Tells those who hear the screen what all others see at its lower end: how much is in the cart by now. */
export const CartNews = () => {
  const quantity = useAppSelector(({ cart }) => cart.prices.quantity ?? 0);
  const [told, setTold] = useState(quantity);

  useEffect(() => {
    const timer = setTimeout(() => setTold(quantity), PAUSE);
    return () => clearTimeout(timer);
  }, [quantity]);

  return <UnseenNews text={told > 0 ? strings.IN_CART(told) : ''} />;
};
