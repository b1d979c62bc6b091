import type { Composition } from '@services/pizza/composition';
import type { Thunk } from '@state/core/actions';
import { useAppDispatch } from '@state/hooks';
import { useCallback, useEffect, useState } from 'react';

/** Loads a pizza, and holds it while it is changed. */
export const useComposition = (compose: () => Thunk<Promise<Composition | null>>) => {
  const dispatch = useAppDispatch();
  const [composition, setComposition] = useState<Composition | null>(null);
  const [hasFailed, setHasFailed] = useState(false);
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

  return { composition, change, hasFailed, retry: load };
};
