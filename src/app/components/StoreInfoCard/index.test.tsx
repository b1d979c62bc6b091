import { StoreInfoCard } from '@components/StoreInfoCard';
import type { DispatchChoice } from '@services/models/delivery';
import { render, screen } from '@testing-library/react-native';
import { setClock } from '@utils/clock';

const evening = [{ openingTime: '2000-01-01T19:00:00.000Z', closingTime: '2000-01-01T23:00:00.000Z' }];
const store = {
  name: 'Chueca',
  deliveryWaitTime: 35,
  pickUpWaitTime: 20,
  businessHours: { monday: evening },
};

beforeAll(() => setClock(() => new Date('2026-03-02T12:00:00')));
afterAll(() => setClock());

test.each([
  ['in_store', true, '20 min aprox.'],
  ['in_store', false, 'Abrimos a las 19:00'],
  ['kz_delivery', false, '35 min aprox.'],
])('%s from a store that is open for pick-up (%s) tells: %s', (type, pickUpOpen, told) => {
  const choice = { type, store: { ...store, pickUpOpen } } as unknown as DispatchChoice;
  render(<StoreInfoCard choice={choice} selected={false} onPress={jest.fn()} />);
  expect(screen.getByText(told)).toBeTruthy();
});
