import { useAppSelector } from '@state/hooks';
import { useState } from 'react';

/**
 * Returns the gift card that was redeemed last. It remains available while its use is switched off, until another code
 * is redeemed.
 */
export const useGiftCard = () => {
  const applied = useAppSelector(({ cart }) => cart.prices.giftCard);
  const code = useAppSelector(({ cart }) => cart.coupon);
  const isRefused = useAppSelector(({ cart }) => cart.couponError !== null);
  const [known, setKnown] = useState(applied);

  if (applied && applied !== known) setKnown(applied);
  else if (known && !applied && (code !== null || isRefused)) setKnown(undefined);

  return { card: known, isUsed: applied !== undefined, forget: () => setKnown(undefined) };
};
