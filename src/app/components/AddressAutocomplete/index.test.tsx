import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { deliveryService } from '@services/delivery';
import type { Failure } from '@services/http/response';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { loadSharedTexts } from '../../../../test/texts';

beforeAll(loadSharedTexts);

const unreachable: Failure = { ok: false, problem: 'NETWORK_ERROR' };
const prediction = {
  place_id: 'a',
  description: 'Av. Principal 100, Santiago',
  structured_formatting: { main_text: 'Av. Principal 100', secondary_text: 'Santiago' },
};
const place = {
  formatted_address: 'Av. Principal 100, Santiago',
  address_components: [],
  geometry: { location: { lat: -33.4, lng: -70.6 } },
};

test('a search and a choice that fail say so, and can be tried again', async () => {
  const search = jest.spyOn(deliveryService, 'getPredictions').mockResolvedValueOnce(unreachable);
  const lookUp = jest.spyOn(deliveryService, 'getPlace').mockResolvedValueOnce(unreachable);
  search.mockResolvedValue({ ok: true, data: { predictions: [prediction] } });
  lookUp.mockResolvedValue({ ok: true, data: { result: place } });

  const app = startApp();
  const onPick = jest.fn();
  render(
    <Provider store={app}>
      <AddressAutocomplete value="" onChangeText={jest.fn()} onPick={onPick} placeholder="Calle" />
    </Provider>,
  );

  fireEvent.changeText(screen.getByPlaceholderText('Calle'), 'Av. Principal');
  fireEvent.press(await screen.findByText('Intentar nuevamente'));
  fireEvent.press(await screen.findByText('Av. Principal 100'));
  await waitFor(() => expect(app.message()).toBe('Verifique su conexión a internet'));
  expect(onPick).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Av. Principal 100'));
  await waitFor(() =>
    expect(onPick).toHaveBeenCalledWith(expect.objectContaining({ textAddress: 'Av. Principal 100' })),
  );
});
