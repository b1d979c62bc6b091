import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { deliveryService } from '@services/delivery';
import type { Failure } from '@services/http/response';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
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

const onPick = jest.fn();

/** A field with “Calle 1” as the selected address. */
const Field = ({ error }: { error?: string }) => {
  const [text, setText] = useState('Calle 1');
  return (
    <AddressAutocomplete
      value={text}
      picked="Calle 1"
      error={error}
      onChangeText={setText}
      onPick={onPick}
      placeholder="Calle"
    />
  );
};

const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Calle'), text);

test('a search and a choice that fail say so, and can be tried again', async () => {
  const search = jest.spyOn(deliveryService, 'getPredictions').mockResolvedValueOnce(unreachable);
  const lookUp = jest.spyOn(deliveryService, 'getPlace').mockResolvedValueOnce(unreachable);
  search.mockResolvedValue({ ok: true, data: { predictions: [prediction] } });
  lookUp.mockResolvedValue({ ok: true, data: { result: place } });

  const app = startApp();
  render(
    <Provider store={app}>
      <Field />
    </Provider>,
  );

  type('Av. Principal');
  fireEvent.press(await screen.findByText('Intentar nuevamente'));
  fireEvent.press(await screen.findByText('Av. Principal 100'));
  await waitFor(() => expect(app.message()).toBe('Verifique su conexión a internet'));
  expect(onPick).not.toHaveBeenCalled();

  fireEvent.press(screen.getByText('Av. Principal 100'));
  await waitFor(() =>
    expect(onPick).toHaveBeenCalledWith(expect.objectContaining({ textAddress: 'Av. Principal 100' })),
  );
});

test('a text that stands for no place asks for one, unless the place before lacks something', () => {
  const store = startApp();
  const { rerender } = render(<Field />, { wrapper: props => <Provider store={store} {...props} /> });
  const asks = () => screen.queryByText('Elige una dirección de la lista') !== null;
  const asksAfter = (text: string) => {
    type(text);
    return asks();
  };
  expect([asks(), ...['Calle 1 c', 'Calle 1', ''].map(asksAfter)]).toEqual([false, true, false, false]);

  rerender(<Field error="Falta el número" />);
  expect(asksAfter('Calle 1 c')).toBe(false);
  expect(screen.getByText('Falta el número')).toBeTruthy();
});

test('an address that arrives late doesn’t replace one that was chosen after it', async () => {
  const at = (id: string) => ({
    ...prediction,
    place_id: id,
    description: id,
    structured_formatting: { main_text: id, secondary_text: '' },
  });
  jest
    .spyOn(deliveryService, 'getPredictions')
    .mockResolvedValue({ ok: true, data: { predictions: [at('Calle 2'), at('Calle 3')] } });
  const arrivals = new Map<string, () => void>();
  jest.spyOn(deliveryService, 'getPlace').mockImplementation(
    id =>
      new Promise(resolve => {
        const result = { ...place, formatted_address: id };
        arrivals.set(id, () => resolve({ ok: true, data: { result } }));
      }),
  );
  onPick.mockClear();
  const store = startApp();
  render(<Field />, { wrapper: props => <Provider store={store} {...props} /> });
  type('Calle');
  type('Calle ');
  fireEvent.press(await screen.findByText('Calle 2'));
  fireEvent.press(screen.getByText('Calle 3'));
  await act(async () => arrivals.get('Calle 3')?.());
  await act(async () => arrivals.get('Calle 2')?.());
  expect(onPick.mock.calls).toEqual([[expect.objectContaining({ textAddress: 'Calle 3' })]]);
});
