import { useAppDispatch, useAppSelector } from '@state/hooks';
import { paymentActions } from '@state/payment/actions';
import { availablePaymentMethodsSelector, paymentMethodSelector } from '@state/payment/selectors';
import { useEffect } from 'react';

/** Forgets a chosen method that the order can no longer be paid with. */
export const usePaymentMethodCheck = () => {
  const dispatch = useAppDispatch();
  const chosen = useAppSelector(paymentMethodSelector);
  const isOffered = useAppSelector(availablePaymentMethodsSelector).some(({ key }) => key === chosen?.key);

  useEffect(() => {
    if (chosen && !isOffered) dispatch(paymentActions.updatePaymentMethod());
  }, [dispatch, chosen, isOffered]);
};
