import { validationInputs } from '@components/formRules';
import { getErrorMessage } from '@services/apiErrors';
import { cartActions } from '@state/cart/actions';
import { appliedCodeSelector } from '@state/cart/selectors';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { useEffect, useState } from 'react';

const faultOf = (code: string) => {
  try {
    validationInputs('coupon').validateSync(code || undefined);
    return undefined;
  } catch (error) {
    return error instanceof Error ? error.message : undefined;
  }
};

/** Returns the state of the cart's code, and functions to add and remove it. */
export const useCoupon = () => {
  const dispatch = useAppDispatch();
  const { pricesLoading, couponError } = useAppSelector(({ cart }) => cart);
  const store = useAppSelector(({ delivery }) => delivery.selectedStore);
  const applied = useAppSelector(appliedCodeSelector);
  const [text, setText] = useState(applied ?? '');
  const [fault, setFault] = useState<string>();
  const [lastApplied, setLastApplied] = useState(applied);

  // If new prices add or remove a code, the field follows.
  if (applied !== lastApplied) {
    setLastApplied(applied);
    setText(applied ?? '');
  }

  useEffect(() => {
    // The error of an earlier visit is cleared.
    dispatch(cartActions.clearCouponError());
  }, [dispatch]);

  const change = (next: string) => {
    setText(next);
    setFault(undefined);
    if (couponError) dispatch(cartActions.clearCouponError());
  };

  const check = (code = text.trim()) => {
    const found = faultOf(code);
    setFault(found);
    return found === undefined;
  };

  const submit = (code = text.trim()) => {
    if (code === '' || pricesLoading) return undefined;
    setText(code);
    return check(code) ? dispatch(cartActions.redeemCoupon(code)) : undefined;
  };

  /** Removes the code. The field is cleared once the cart has new prices. */
  const remove = async () => {
    if (applied) await dispatch(cartActions.removeCoupon());
    else change('');
  };

  return {
    text,
    change,
    check: () => check(),
    submit,
    remove,
    isApplied: applied !== undefined,
    isBusy: pricesLoading,
    error: fault ?? (couponError ? getErrorMessage(couponError, [], store) : undefined),
  };
};
