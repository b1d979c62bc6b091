import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { TABBAR_HEIGHT } from '@constants/device';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { cartSubtotalSelector } from '@state/cart/totals';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { ownTexts } from '@translations/tables';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const strings = ownTexts({ checkOrder: 'Revisar el pedido' }, { checkOrder: 'Revise o pedido' });

export const CART_BUTTON_HEIGHT = 70;
const CART_ANIMATION_TIME = 300;

/** Rises over a tab as soon as something is in the cart, and leads on to the order. */
export const CheckOrderBar = () => {
  const dispatch = useAppDispatch();
  const quantity = useAppSelector(({ cart }) => cart.prices.quantity ?? 0);
  const total = useAppSelector(cartSubtotalSelector);
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const hasAddress = useAppSelector(({ auth }) => Boolean(auth.activeAddress.textAddress));
  const isVisible = quantity > 0 || isBusy;
  const { bottom } = useSafeAreaInsets();
  const [height] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const toValue = isVisible ? CART_BUTTON_HEIGHT : 0;
    // A layout value, which the native driver can't move.
    Animated.timing(height, { toValue, duration: CART_ANIMATION_TIME, useNativeDriver: false }).start();
  }, [isVisible, height]);

  const open = () => {
    dispatch(logEvent(EVENTS.GO_TO_CART));
    dispatch(
      navigate(
        hasAddress ? { routeName: 'CheckOrder' } : { routeName: 'EditAddress', params: { goToCart: true } },
      ),
    );
  };

  return (
    <Animated.View aria-hidden={!isVisible} style={[styles.bar, { height, bottom: TABBAR_HEIGHT + bottom }]}>
      <AnimatedPriceButton
        title={strings.CHECK_ORDER()}
        total={total}
        quantity={quantity}
        loading={isBusy}
        disabled={isBusy || !isVisible}
        onPress={open}
        style={styles.button}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    right: 0,
    left: 0,
    overflow: 'hidden',
    backgroundColor: colors.white,
    ...shadow({ y: -2, opacity: 0.1, radius: 3, elevation: 4 }),
  },
  button: { marginTop: 10, marginHorizontal: 16 },
});
