import '../../../../loadTranslations';
import { authActions } from '@state/auth/actions';
import { authFetches } from '@state/auth/slice';
import { cartActions } from '@state/cart/actions';
import { cartFetches, cartSlice } from '@state/cart/slice';
import { navigationHandle } from '@state/nav/handle';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../../../test/app';
import { answerFromBackend } from '../../../../../../test/backend';
import { sampleLine, sampleUser } from '../../../../../../test/samples';
import { startShopping } from '../../../../../../test/shopping';
import { PinnedCoupons } from '../SummaryCard/PinnedCoupons';
import { CouponCard } from '.';

jest.mock('@platform/qrReader', () => ({ camera: {} }));

answerFromBackend();

const show = (app: ReturnType<typeof startApp>) => {
  const navigation = navigationHandle(
    { key: 'cart', name: 'Cart' },
    { isFocused: () => true, addListener: () => () => undefined },
  );
  render(
    <Provider store={app}>
      <CouponCard navigation={navigation} />
      <PinnedCoupons />
    </Provider>,
  );
};

test('who signs in for a coupon is back at the checkout afterwards', async () => {
  const app = await startShopping();
  show(app);
  fireEvent.press(screen.getByText('Inicia sesión para canjearlo'));
  expect(app.route()).toBe('Login');
  await act(() => app.dispatch(authActions.login({ email: 'ana@mail.com', password: 'Clave123!' })));
  await waitFor(() => expect(app.route()).toBe('Cart'));
});

test('a guest who has taken over a customer’s cart can remove the code', async () => {
  const app = await startShopping();
  await app.dispatch(cartActions.replaceCartItems([sampleLine({ menuableId: 6102 })], 'PROMO10'));
  show(app);
  fireEvent.press(screen.getByLabelText(/PROMO10/));
  await waitFor(() => expect(screen.getByText('Inicia sesión para canjearlo')).toBeTruthy());
  expect(app.cart()).toMatchObject({ coupon: null, prices: { discount: 0 } });
});

test('a gift card pays for the delivery, too, and isn’t called a coupon, until it is refused', () => {
  const app = startApp('Cart');
  app.dispatch(authFetches.USER_INFO.success(sampleUser()));
  app.dispatch(
    cartFetches.UPDATE_CART_PRICES.success({
      items: [sampleLine()],
      subtotal: 12_990,
      delivery: 1500,
      total: 0,
      giftCard: { code: 'GF500', amount: 500_000 },
    }),
  );
  show(app);
  expect(screen.getByText('$485.510')).toBeTruthy();
  expect(screen.getByText('- $ 14.490')).toBeTruthy();
  expect(screen.queryByText('¡Cupón válido!')).toBeNull();

  // It has expired by the next change of the cart.
  act(() => {
    app.dispatch(cartFetches.UPDATE_CART_PRICES.success({ items: [sampleLine()], total: 14_490 }));
    app.dispatch(cartSlice.actions.SET_COUPON_REDEEM_ERROR({ code: 1049, description: 'COUPON_EXPIRED' }));
  });
  expect(screen.queryByText(/500\.000/)).toBeNull();
});
