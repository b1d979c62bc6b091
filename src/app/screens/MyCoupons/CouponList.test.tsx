import '../../loadTranslations';
import type { UsedCouponsPage } from '@services/models/account';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { CouponList } from './CouponList';

const NONE = 'No tienes cupones usados';
const FAILED = 'Se ha producido un error';
const coupon = {
  id: 1,
  code: 'PIZZA15',
  discount: 15,
  value: 0,
  category: false,
  kind: 'percentage',
} as const;
const onRetry = jest.fn();
const app = startApp('MyCoupons');
const wrapper = ({ children }: PropsWithChildren) => <Provider store={app}>{children}</Provider>;

test.each<[string, UsedCouponsPage['page'] | undefined, string | null, string]>([
  ['nobody has used one', [], null, NONE],
  ['there were none before a failure', [], 'NETWORK_ERROR', NONE],
  ['it isn’t known whether there are any', undefined, 'NETWORK_ERROR', FAILED],
  ['those known can’t be loaded anew', [coupon], 'NETWORK_ERROR', FAILED],
])('where %s, a panel says so', async (_, coupons, error, title) => {
  const list = { loading: false, handleEndReached: jest.fn(), onRetry };
  render(<CouponList {...list} coupons={coupons} error={error} />, { wrapper });
  expect(screen.getByText(title)).toBeTruthy();
  expect(screen.queryByText('Verifique su conexión a internet') !== null).toBe(error !== null);
  onRetry.mockClear();
  screen.queryAllByRole('button').forEach(button => void fireEvent.press(button));
  await waitFor(() => expect(onRetry).toHaveBeenCalledTimes(error ? 1 : 0));
});

test('coupons stay in sight while more of them load, but not what went wrong before', () => {
  const list = { coupons: [coupon], loading: true, handleEndReached: jest.fn(), onRetry };
  const { rerender } = render(<CouponList {...list} error={null} />, { wrapper });
  expect(screen.queryByText('PIZZA15')).not.toBeNull();
  rerender(<CouponList {...list} error="NETWORK_ERROR" />);
  expect(screen.queryByText(FAILED)).toBeNull();
});
