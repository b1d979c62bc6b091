import { AddressAutocomplete } from '@components/AddressAutocomplete';
import { CurrentLocationButton } from '@components/CurrentLocationButton';
import { location, type Position } from '@platform/location';
import { deliveryService } from '@services/delivery';
import type { ApiResponse, Failure } from '@services/http/response';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { loadSharedTexts } from '../../../../test/texts';

jest.mock('@platform/qrReader', () => ({ camera: {} }));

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
    >
      <CurrentLocationButton onFind={onPick} />
    </AddressAutocomplete>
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

const HERE = 'Usar mi ubicación actual';

test.each([
  [['Calle 2', 'Calle 3']],
  [['Calle 2', 'Calle 3', 'Calle 2']],
  [[HERE, 'Calle 2']],
  [['Calle 2', HERE]],
])('of %j, only the last counts, though the other fails later', async presses => {
  const at = (id: string) => ({
    ...prediction,
    place_id: id,
    description: id,
    structured_formatting: { main_text: id, secondary_text: '' },
  });
  const predictions = ['Calle 2', 'Calle 3'].map(at);
  jest.spyOn(deliveryService, 'getPredictions').mockResolvedValue({ ok: true, data: { predictions } });
  const answers = new Map<string, (isFound: boolean) => void>();
  const lookUp = <Data,>(id: string, data: Data) =>
    new Promise<ApiResponse<Data>>(resolve => {
      answers.set(id, isFound => resolve(isFound ? { ok: true, data } : unreachable));
    });
  jest
    .spyOn(deliveryService, 'getPlace')
    .mockImplementation(id => lookUp(id, { result: { ...place, formatted_address: id } }));
  jest
    .spyOn(deliveryService, 'getAddressByLocation')
    .mockImplementation(() => lookUp(HERE, { results: [{ ...place, formatted_address: HERE }] }));
  jest.spyOn(location, 'checkPermission').mockResolvedValue('authorized');
  jest.spyOn(location, 'getPosition').mockResolvedValue({ latitude: -33.4, longitude: -70.6 });
  onPick.mockClear();

  const app = startApp();
  render(<Field />, { wrapper: props => <Provider store={app} {...props} /> });
  type('Calle');
  await screen.findByText('Calle 2');
  for (const name of presses) {
    fireEvent.press(screen.getByText(name));
    await waitFor(() => expect(answers.has(name)).toBe(true));
  }
  const [former = '', last = ''] = presses.slice(-2);
  await act(async () => answers.get(last)?.(true));
  await act(async () => answers.get(former)?.(false));
  expect(onPick.mock.calls).toEqual([[expect.objectContaining({ textAddress: last })]]);
  expect(app.message()).toBeUndefined();
});

test('whoever types while the phone looks for its place, and wants that after all, gets it', async () => {
  const finds: ((position: Position) => void)[] = [];
  jest.spyOn(location, 'checkPermission').mockResolvedValue('authorized');
  jest.spyOn(location, 'getPosition').mockImplementation(() => new Promise(resolve => finds.push(resolve)));
  const results = [{ ...place, formatted_address: HERE }];
  jest.spyOn(deliveryService, 'getAddressByLocation').mockResolvedValue({ ok: true, data: { results } });
  onPick.mockClear();
  const app = startApp();
  render(<Field />, { wrapper: props => <Provider store={app} {...props} /> });
  const locate = async () => {
    fireEvent.press(screen.getByText(HERE));
    await act(async () => undefined);
  };
  await locate();
  type('C');
  await locate();
  await act(async () => {
    for (const find of finds) find({ latitude: -33.4, longitude: -70.6 });
  });
  expect(onPick).toHaveBeenCalledTimes(1);
});
