import { getResponseError } from '@services/apiErrors';
import { cartService } from '@services/cart';
import { isRefusal } from '@services/http/response';
import type { NewLine } from '@services/models/cart';
import { cartOfOne } from '@state/cart/cartOfOne';
import type { Thunk } from '@state/core/actions';
import { useAppDispatch } from '@state/hooks';
import { tellUnsold } from '@state/menu/unsold';
import { useEffect, useState } from 'react';
import { useLongWait } from './useLongWait';

/** What one of a line costs before any discount; null where that can't be found out. */
export type Pricing = (line: NewLine) => Thunk<Promise<number | null>>;

export const priceAlone: Pricing = line => async (dispatch, getState) => {
  const cart = cartOfOne(getState(), line);
  const answer = cart && (await cartService.getCartPrices(cart));
  if (answer?.ok) return answer.data.subtotal;
  if (answer && isRefusal(answer.problem)) await dispatch(tellUnsold([line], getResponseError(answer)));
  return null;
};

interface Price {
  /** The line that was asked for last. */
  of: string;
  /** The last one that came. */
  amount?: number;
  hasFailed: boolean;
}

/** Follows a line with its price; of several answers only the last one counts. */
export const useLinePrice = (line: NewLine | null, pricing: Pricing) => {
  const dispatch = useAppDispatch();
  const [price, setPrice] = useState<Price>({ of: '', hasFailed: false });
  const [attempt, setAttempt] = useState(0);
  const key = line ? JSON.stringify({ ...line, quantity: 1 }) : '';

  // biome-ignore lint/correctness/useExhaustiveDependencies: a line of the same content costs the same
  useEffect(() => {
    if (!line) return;
    let isCurrent = true;
    dispatch(pricing(line)).then(amount => {
      if (!isCurrent) return;
      setPrice(before => ({ of: key, amount: amount ?? before.amount, hasFailed: amount === null }));
    });
    return () => {
      isCurrent = false;
    };
  }, [key, attempt]);

  const isKnown = price.of === key;
  const isLoading = line !== null && !isKnown;
  const isLong = useLongWait(isLoading);
  return {
    /** The last known one, until the new one has come; at first there is none. */
    amount: price.amount,
    isLoading,
    /** It is missed: at first, or when it takes long. Until then the last one may stand. */
    isLate: isLoading && (isLong || price.amount === undefined),
    hasFailed: line !== null && isKnown && price.hasFailed,
    retry: () => setAttempt(attempt + 1),
  };
};

export type LinePrice = ReturnType<typeof useLinePrice>;
