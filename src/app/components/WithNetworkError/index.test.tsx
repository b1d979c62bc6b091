import { withNetworkError } from '@components/WithNetworkError';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

interface Props {
  error: string | null;
  handleConnectivity: () => void;
}

const Menu = withNetworkError<Props>(
  ({ error }) => error,
  ({ handleConnectivity }) => handleConnectivity,
)(() => <Text>Pizzas</Text>);

test('a load error puts a way to retry in the screen’s place, until it clears', () => {
  const retry = jest.fn();
  const { rerender } = render(<Menu error="TIMEOUT_ERROR" handleConnectivity={retry} />);
  expect(screen.queryByText('Pizzas')).toBeNull();
  fireEvent.press(screen.getByRole('button'));
  expect(retry).toHaveBeenCalledTimes(1);
  rerender(<Menu error={null} handleConnectivity={retry} />);
  expect(screen.getByText('Pizzas')).toBeTruthy();
});
