import '../../loadTranslations';
import { GiftCardForm } from '@components/GiftCardForm';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../test/store';

const open = (more: Partial<ComponentProps<typeof GiftCardForm>> = {}) =>
  render(
    <Provider store={createTestStore()}>
      <GiftCardForm onSave={jest.fn()} onPrimary={jest.fn()} {...more} />
    </Provider>,
  );

test('a form without an amount leads to the amounts, which may be out of sight', async () => {
  const showAmounts = jest.fn();
  const onSave = jest.fn();
  open({ showAmounts, onSave });
  fireEvent.press(screen.getByRole('button', { name: /Comprar ahora/ }));
  await waitFor(() => expect(showAmounts).toHaveBeenCalled());
  expect(onSave).not.toHaveBeenCalled();
});

test('a card isn’t sent to half an address', async () => {
  open();
  const field = screen.getByLabelText('Email del destinatario');
  fireEvent.changeText(field, 'eva@gmail');
  fireEvent(field, 'blur');
  expect(await screen.findByText('Ingresa un email válido')).toBeTruthy();
});
