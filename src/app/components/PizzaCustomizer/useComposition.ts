import { type Composition, withSoldToppings } from '@services/pizza/composition';
import type { Thunk } from '@state/core/actions';
import { showFailure } from '@state/dialog/failures';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { strings } from '@translations/home';
import { useCallback, useEffect, useRef, useState } from 'react';

type Held = Composition | null;

/** The storage for a pizza that several screens design together. */
export interface SharedPizza {
  composition: Held;
  setComposition: (change: (before: Held) => Held) => void;
  /** Whether an earlier screen has started the pizza. */
  isBegun: boolean;
}

/** Loads a pizza, and stores the customer's changes. */
export const useComposition = (compose: () => Thunk<Promise<Held | undefined>>, shared?: SharedPizza) => {
  const dispatch = useAppDispatch();
  const catalogue = useAppSelector(({ pizza }) => pizza.ingredients);
  const [own, setOwn] = useState<Held>(null);
  const { composition, setComposition } = shared ?? { composition: own, setComposition: setOwn };
  const [isBegun] = useState(shared?.isBegun && composition !== null);
  const [failure, setFailure] = useState<'late' | 'unsold' | null>(null);
  const [isExchanging, setIsExchanging] = useState(false);
  const exchanges = useRef(0);
  // The sheet's parameters can't change while it is open.
  const [start] = useState(() => compose);

  const load = useCallback(async () => {
    setFailure(null);
    setComposition(() => null);
    const loaded = await dispatch(start());
    setComposition(() => loaded ?? null);
    if (!loaded) setFailure(loaded === null ? 'late' : 'unsold');
  }, [dispatch, start, setComposition]);

  useEffect(() => {
    if (!isBegun) load();
  }, [load, isBegun]);

  const change = useCallback(
    (step: (before: Composition) => Composition) => setComposition(before => before && step(before)),
    [setComposition],
  );

  useEffect(() => change(before => withSoldToppings(before, catalogue)), [change, catalogue]);

  const exchange = async <Part>(
    loading: Thunk<Promise<Part | null | undefined>>,
    apply: (before: Composition, part: Part) => Composition,
  ) => {
    exchanges.current += 1;
    const exchanged = exchanges.current;
    setIsExchanging(true);
    const part = await dispatch(loading);
    // The customer has selected another pizza meanwhile.
    if (exchanged !== exchanges.current) return;
    setIsExchanging(false);
    if (part) change(before => apply(before, part));
    // If the pizza isn't sold any more, the customer has already been told.
    else if (part === null) dispatch(showFailure(strings.E9999()));
  };

  return {
    composition,
    change,
    /** Replaces the pizza or one of its halves, if the new one is available. */
    exchange,
    isExchanging,
    hasFailed: failure !== null,
    /** Loads the pizza again; null if that wouldn't help. */
    retry: failure === 'unsold' ? null : load,
  };
};
