import { CustomText } from '@components/CustomText';
import { LiveRegion } from '@components/LiveRegion';
import { useAppSelector } from '@state/hooks';
import { colors } from '@theme/colors';
import { strings } from '@translations/accessibility';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';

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

  return (
    <LiveRegion style={styles.region}>
      {told > 0 && <CustomText style={styles.unseen}>{strings.IN_CART(told)}</CustomText>}
    </LiveRegion>
  );
};

const styles = StyleSheet.create({
  region: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
  unseen: { color: colors.transparent },
});
