import { ErrorState } from '@components/ErrorState';
import { LoadingWrapper } from '@components/LoadingWrapper';
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

test.each([
  ['an action', { handleError: jest.fn() }, true],
  ['no word about an action', {}, true],
  ['null for an action', { handleError: null }, false],
])('with %s', (_, props, hasButton) => {
  render(<ErrorState acceptText="Reintentar" {...props} />);
  expect(screen.queryByRole('button', { name: 'Reintentar' }) !== null).toBe(hasButton);
});

test('content that was loaded once stays during later loads', () => {
  render(
    <LoadingWrapper loading refreshed>
      <Text>Menú</Text>
    </LoadingWrapper>,
  );
  expect(screen.getByText('Menú')).toBeTruthy();
});
