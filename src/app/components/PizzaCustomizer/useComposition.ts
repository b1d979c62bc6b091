import type { Composition } from '@services/pizza/composition';
import type { Thunk } from '@state/core/actions';
import { showFailure } from '@state/dialog/failures';
import { useAppDispatch } from '@state/hooks';
import { errorText } from '@translations/home/errorText';
import { useCallback, useEffect, useState } from 'react';

const NO_CONNECTION = 9005;

/** Loads a pizza, and holds it while it is changed. */
export const useComposition = (compose: () => Thunk<Promise<Composition | null>>) => {
  const dispatch = useAppDispatch();
  const [composition, setComposition] = useState<Composition | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
  const [isExchanging, setIsExchanging] = useState(false);
  // What a sheet was opened with doesn't change.
  const [start] = useState(() => compose);

  const load = useCallback(async () => {
    setHasFailed(false);
    const loaded = await dispatch(start());
    setComposition(loaded);
    setHasFailed(!loaded);
  }, [dispatch, start]);

  useEffect(() => {
    load();
  }, [load]);

  const change = useCallback(
    (step: (before: Composition) => Composition) => setComposition(before => before && step(before)),
    [],
  );

  const exchange = async <Part>(
    loading: Thunk<Promise<Part | null>>,
    apply: (before: Composition, part: Part) => Composition,
  ) => {
    setIsExchanging(true);
    const part = await dispatch(loading);
    setIsExchanging(false);
    if (part) change(before => apply(before, part));
    else dispatch(showFailure(errorText(NO_CONNECTION)));
  };

  return {
    composition,
    change,
    /** Puts another pizza, or half of one, into its place, if that can be had. */
    exchange,
    isExchanging,
    hasFailed,
    retry: load,
  };
};
