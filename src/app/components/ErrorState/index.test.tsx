import { ErrorState } from '@components/ErrorState';
import { LoadingWrapper } from '@components/LoadingWrapper';
import { withEmptyState } from '@components/withEmptyState';
import { withLoader } from '@components/withLoader';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

test.each([
  ['an action', { handleError: jest.fn() }, true],
  ['no word about an action', {}, true],
  ['null for an action', { handleError: null }, false],
])('with %s', (_, props, hasButton) => {
  render(<ErrorState acceptText="Reintentar" {...props} />);
  expect(screen.queryByRole('button', { name: 'Reintentar' }) !== null).toBe(hasButton);
});

interface ListProps {
  loading: boolean;
  coupons: string[];
  retry: () => void;
}

const List = withLoader<ListProps>(({ loading }) => loading)(
  withEmptyState<ListProps>(
    ({ coupons }) => coupons.length === 0,
    ({ retry }) => ({ title: 'Sin cupones', acceptText: 'Reintentar', handleError: retry }),
  )(({ coupons }) => <Text>{coupons.join()}</Text>),
);

test('a list shows that it loads, that it is empty with a way to retry, or its content', () => {
  const retry = jest.fn();
  const { rerender } = render(<List loading coupons={[]} retry={retry} />);
  expect(screen.getByRole('progressbar')).toBeTruthy();
  rerender(<List loading={false} coupons={[]} retry={retry} />);
  fireEvent.press(screen.getByRole('button', { name: 'Reintentar' }));
  expect(retry).toHaveBeenCalledTimes(1);
  rerender(<List loading={false} coupons={['PIZZA20']} retry={retry} />);
  expect(screen.getByText('PIZZA20')).toBeTruthy();
});

test('content that was loaded once stays during later loads', () => {
  render(
    <LoadingWrapper loading refreshed>
      <Text>Menú</Text>
    </LoadingWrapper>,
  );
  expect(screen.getByText('Menú')).toBeTruthy();
});
