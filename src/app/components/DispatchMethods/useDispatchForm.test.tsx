import type { Address } from '@services/models/address';
import { deliveryActions } from '@state/delivery/actions';
import { commitDelivery } from '@state/delivery/commit';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { answerFromBackend } from '../../../../test/backend';
import { useDispatchForm } from './useDispatchForm';

answerFromBackend();

const position = { latitude: -33.4372, longitude: -70.6506 };

test('what is typed for the courier before an address is chosen stays for it, but not for another', async () => {
  const store = startApp();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result, rerender } = renderHook(
    ({ address }: { address: Partial<Address> }) => useDispatchForm(address),
    {
      initialProps: { address: position },
      wrapper,
    },
  );
  const note = () => result.current.chooser?.details.dispatchNote;
  const type = (dispatchNote: string) =>
    act(() => result.current.chooser?.onChangeDetails({ apartmentDetails: '', dispatchNote }));
  await waitFor(() => expect(note()).toBe(''));

  type('Portón verde');
  rerender({ address: { ...position, textAddress: 'Av. Principal 100' } });
  await waitFor(() => expect(note()).toBe('Portón verde'));

  type('Portón azul');
  rerender({ address: { ...position, textAddress: 'Calle Larga 12', dispatchNote: 'Timbre' } });
  await waitFor(() => expect(note()).toBe('Timbre'));
});

test('no courier is sent to the public place where the last order was collected', async () => {
  const store = startApp();
  await store.dispatch(deliveryActions.searchAround(position));
  const [place] = store.getState().delivery.pointDeliveryStores.publicSpaces;
  if (!place) throw new Error('The sample places have changed');
  const choice = { type: 'hotspot', store: place } as const;
  store.dispatch(
    commitDelivery({ choice, address: { ...position, textAddress: 'Calle 1' }, schedule: null }),
  );
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const address = store.auth().activeAddress;
  const delivery = { type: 'kz_delivery', store: null } as const;
  const { result } = renderHook(() => useDispatchForm(address, delivery), { wrapper });
  await waitFor(() => expect(result.current.chooser?.choice?.type).toBe('kz_delivery'));
  expect(result.current.isDisabled).toBe(true);
});
