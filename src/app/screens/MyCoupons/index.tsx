import { authActions } from '@state/auth/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { useEffect } from 'react';
import { CouponList } from './CouponList';

/** The coupons that the customer has used. */
export const MyCoupons = () => {
  const dispatch = useAppDispatch();
  const { coupons, couponsLoading, couponsError } = useAppSelector(({ auth }) => auth);

  useEffect(() => {
    dispatch(authActions.getCoupons());
  }, [dispatch]);

  return (
    <CouponList
      coupons={coupons?.page}
      loading={couponsLoading}
      error={couponsError}
      handleEndReached={() => coupons?.nextPage && dispatch(authActions.getCoupons(coupons.nextPage))}
      onRetry={() => dispatch(authActions.getCoupons())}
    />
  );
};
