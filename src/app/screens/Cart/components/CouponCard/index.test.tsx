import '../../../../loadTranslations';
import { authActions } from '@state/auth/actions';
import { navigationHandle } from '@state/nav/handle';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { answerFromBackend } from '../../../../../../test/backend';
import { startShopping } from '../../../../../../test/shopping';
import { CouponCard } from '.';

jest.mock('@platform/qrReader', () => ({ camera: {} }));

answerFromBackend();

test('who signs in for a coupon is back at the checkout afterwards', async () => {
  const app = await startShopping();
  const navigation = navigationHandle(
    { key: 'cart', name: 'Cart' },
    { isFocused: () => true, addListener: () => () => undefined },
  );
  render(
    <Provider store={app}>
      <CouponCard navigation={navigation} />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Inicia sesión para canjearlo'));
  expect(app.route()).toBe('Login');
  await act(() => app.dispatch(authActions.login({ email: 'ana@mail.com', password: 'Clave123!' })));
  await waitFor(() => expect(app.route()).toBe('Cart'));
});
