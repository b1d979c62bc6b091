import '../../loadTranslations';
import { authActions } from '@state/auth/actions';
import { cartActions } from '@state/cart/actions';
import { settingsFetches } from '@state/settings/slice';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { sampleProduct } from '../../../../test/samples';
import { PromotedProduct } from './PromotedProduct';

const addToCart = jest.spyOn(cartActions, 'addCartItem').mockReturnValue(async () => true);

const beer = {
  ...sampleProduct({ menuable: { name: 'Cerveza', isAlcohol: true } }),
  isAddedPromotedProduct: false,
};

const show = (openingAlcoholTime: string, closingAlcoholTime: string) => {
  const app = startApp('CrossSelling');
  const hours = { openingAlcoholTime, closingAlcoholTime };
  app.dispatch(settingsFetches.GET_SETTINGS.success(hours as never));
  render(
    <Provider store={app}>
      <PromotedProduct product={beer} />
    </Provider>,
  );
  const add = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Agregar Cerveza' })));
  return { ...app, add };
};

beforeEach(() => addToCart.mockClear());

test('alcohol goes into the cart once the customer has said to be of age', async () => {
  const { add, dispatch, route } = show('00:00', '23:59');
  await add();
  expect(route()).toBe('Modal');
  expect(addToCart).not.toHaveBeenCalled();
  dispatch(authActions.setLegalAge());
  await add();
  expect(addToCart).toHaveBeenCalledTimes(1);
});

test('outside its hours no alcohol goes into the cart, and the card tells why', async () => {
  const { add, dispatch } = show('24:00', '24:00');
  dispatch(authActions.setLegalAge());
  await add();
  expect(addToCart).not.toHaveBeenCalled();
  screen.getByText('Disponible entre 24:00 - 24:00 hrs.');
});
