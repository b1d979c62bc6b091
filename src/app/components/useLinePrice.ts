import { getResponseError } from '@services/apiErrors';
import { cartService } from '@services/cart';
import { isRefusal } from '@services/http/response';
import type { NewLine } from '@services/models/cart';
import { cartOfOne } from '@state/cart/cartOfOne';
import type { Thunk } from '@state/core/actions';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { tellUnsold } from '@state/menu/unsold';
import { useEffect, useState } from 'react';
import { useLongWait } from './useLongWait';

/** Loads the price of one unit before discounts; null if that fails. */
export type Pricing = (line: NewLine) => Thunk<Promise<number | null>>;

export const priceAlone: Pricing = line => async (dispatch, getState) => {
  const cart = cartOfOne(getState(), line);
  const answer = cart && (await cartService.getCartPrices(cart));
  if (answer?.ok) return answer.data.subtotal;
  if (answer && isRefusal(answer.problem)) await dispatch(tellUnsold([line], getResponseError(answer)));
  return null;
};

interface Price {
  /** The key of the line whose price was requested last. */
  of: string;
  /** The last known price. */
  amount?: number;
  hasFailed: boolean;
}

/** Returns the price of a line, and follows its changes. Only the latest answer counts. */
export const useLinePrice = (line: NewLine | null, pricing: Pricing) => {
  const dispatch = useAppDispatch();
  const [price, setPrice] = useState<Price>({ of: '', hasFailed: false });
  const [attempt, setAttempt] = useState(0);
  // A refused price reloads the menu, too, but isn't asked for again because of that.
  const renewals = useAppSelector(({ menu }) => menu.renewals);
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
  }, [key, attempt, renewals]);

  const isKnown = price.of === key;
  const isLoading = line !== null && !isKnown;
  const isLong = useLongWait(isLoading);
  return {
    /** The last known price, until the new one has arrived; undefined at first. */
    amount: price.amount,
    isLoading,
    /** Whether to show a spinner: at first, or if the new price takes long. */
    isLate: isLoading && (isLong || price.amount === undefined),
    hasFailed: line !== null && isKnown && price.hasFailed,
    retry: () => setAttempt(attempt + 1),
  };
};

export type LinePrice = ReturnType<typeof useLinePrice>;
