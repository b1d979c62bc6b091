/*
 * Keeps a bar over the tabs that slides in when the cart has content and leads on to the order.
 * Quantity, total and loading state come from the store, and `SlideUpContainer` turns the
 * resulting visibility into movement. A press logs the event and then navigates, to a destination
 * that depends on whether an address is active.
 */
import { AnimatedPriceButton } from '@components/AnimatedPriceButton';
import { useIsOnShow } from '@components/useIsOnShow';
import { TABBAR_HEIGHT } from '@constants/device';
import { logEvent } from '@state/analytics/actions';
import { EVENTS } from '@state/analytics/events';
import { cartSubtotalSelector } from '@state/cart/totals';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigate } from '@state/nav/actions';
import { colors } from '@theme/colors';
import { shadow } from '@theme/shadows';
import { ownTexts } from '@translations/tables';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SlideUpContainer } from './SlideUpContainer';

const strings = ownTexts({ checkOrder: 'Revisar el pedido' }, { checkOrder: 'Revise o pedido' });

/**
 * Serves both as the distance the hidden bar is moved down and as its minimum height when visible.
 * Taller content, for instance 80, raises the height to 80, but the distance remains 70.
 */
export const CART_BUTTON_HEIGHT = 70;
const CART_ANIMATION_TIME = 300;

/** The bar above the tabs that shows the cart, and leads to the order. */
export const CheckOrderBar = () => {
  const dispatch = useAppDispatch();
  const quantity = useAppSelector(({ cart }) => cart.prices.quantity ?? 0);
  const total = useAppSelector(cartSubtotalSelector);
  const isBusy = useAppSelector(({ cart }) => cart.pricesLoading);
  const hasAddress = useAppSelector(({ auth }) => Boolean(auth.activeAddress.textAddress));
  // The hook must stay in front of the `&&`, since React needs it to run on every render. An empty
  // cart also shows the bar while prices load; the button then gets no total instead of a zero.
  const isVisible = useIsOnShow() && (quantity > 0 || isBusy);
  const { bottom } = useSafeAreaInsets();

  // Without an active address the customer is sent to `EditAddress` first, with `goToCart` as the
  // parameter that tells this visit from others.
  const open = () => {
    dispatch(logEvent(EVENTS.GO_TO_CART));
    dispatch(
      navigate(
        hasAddress ? { routeName: 'CheckOrder' } : { routeName: 'EditAddress', params: { goToCart: true } },
      ),
    );
  };

  return (
    <SlideUpContainer
      visible={isVisible}
      toSlideValue={CART_BUTTON_HEIGHT}
      toHeightValue={CART_BUTTON_HEIGHT}
      duration={CART_ANIMATION_TIME}
      style={[styles.bar, { bottom: TABBAR_HEIGHT + bottom }]}
    >
      <AnimatedPriceButton
        title={strings.CHECK_ORDER()}
        total={quantity > 0 ? total : undefined}
        quantity={quantity}
        loading={isBusy}
        onPress={open}
        style={styles.button}
      />
    </SlideUpContainer>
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
  button: { marginTop: 10, marginHorizontal: 16, marginBottom: 5 },
});
