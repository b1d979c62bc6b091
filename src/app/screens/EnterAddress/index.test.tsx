import { deliveryService } from '@services/delivery';
import type { SavedAddress } from '@services/models/address';
import { authSlice } from '@state/auth/slice';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { loadSharedTexts } from '../../../../test/texts';
import { EnterAddress } from '.';

jest.mock('@platform/qrReader', () => ({ camera: {} }));

beforeAll(loadSharedTexts);

test('a saved address whose full text arrives late doesn’t replace one that was chosen after it', async () => {
  const saved = { latitude: -33.4, longitude: -70.6 };
  const home: SavedAddress = { ...saved, id: 1, kind: 'home', textAddress: 'Calle 1' };
  const work: SavedAddress = {
    ...home,
    id: 2,
    kind: 'work',
    textAddress: 'Calle 2',
    formattedAddress: 'Calle 2',
  };
  let answer = () => {};
  jest.spyOn(deliveryService, 'getAddressByLocation').mockReturnValue(
    new Promise(resolve => {
      const results = [{ formatted_address: 'Calle 1', address_components: [] }];
      answer = () => resolve({ ok: true, data: { results } });
    }),
  );
  const app = startApp('EnterAddress');
  app.dispatch(authSlice.actions.UPDATE_ADDRESSES([home, work]));
  const navigate = jest.fn();
  render(
    <Provider store={app}>
      <EnterAddress navigation={{ navigate } as never} />
    </Provider>,
  );
  fireEvent.press(screen.getByText('Calle 1'));
  fireEvent.press(screen.getByText('Calle 2'));
  await act(async () => answer());
  expect(app.auth().loginAddress?.textAddress).toBe('Calle 2');
  expect(navigate).toHaveBeenCalledTimes(1);
});
