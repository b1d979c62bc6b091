import '../../loadTranslations';
import { GiftCardForm } from '@components/GiftCardForm';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../test/store';

test('a form without an amount leads to the amounts, which may be out of sight', async () => {
  const showAmounts = jest.fn();
  const onSave = jest.fn();
  render(
    <Provider store={createTestStore()}>
      <GiftCardForm onSave={onSave} onPrimary={jest.fn()} showAmounts={showAmounts} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: /Comprar ahora/ }));
  await waitFor(() => expect(showAmounts).toHaveBeenCalled());
  expect(onSave).not.toHaveBeenCalled();
});
