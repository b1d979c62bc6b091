import { QuantityStepper } from '@components/QuantityStepper';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

test.each([
  ['all', {}, 'add remove'],
  ['no less than one', { removeDisabled: true }, 'add'],
  ['no more than the points allow', { addMoreDisabled: true }, 'remove'],
  ['nothing while it is disabled', { disabled: true, removeDisabled: false }, ''],
  ['removing alone', { onlyRemove: true }, 'remove'],
  ['not even removing', { onlyRemove: true, removeDisabled: true }, ''],
])('offers %s', async (_, props, expected) => {
  const calls: string[] = [];
  render(
    <QuantityStepper
      quantity={1}
      onAdd={() => calls.push('add')}
      onRemove={() => calls.push('remove')}
      {...props}
    />,
  );
  // The buttons' font arrives.
  await act(async () => undefined);
  for (const button of screen.getAllByRole('button')) fireEvent.press(button);
  expect(calls.sort().join(' ')).toBe(expected);
});
