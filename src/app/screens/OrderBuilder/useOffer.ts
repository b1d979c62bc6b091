import { menuService } from '@services/menu';
import type { OfferLine } from '@services/models/cart';
import { type Offer, type Picks, picksOf } from '@services/offer/steps';
import type { Thunk } from '@state/core/actions';
import { useAppDispatch } from '@state/hooks';
import { servingOf } from '@state/menu/catalogue';
import { keysToCamelCase } from '@utils/keyCase';
import { useCallback, useEffect, useState } from 'react';

const loadOffer =
  (offerId: number): Thunk<Promise<Offer | null>> =>
  async (_, getState) => {
    const serving = servingOf(getState());
    const answer = serving && (await menuService.getOffer({ ...serving, offerId }));
    return answer?.ok && answer.data?.groups ? keysToCamelCase(answer.data) : null;
  };

/** An offer of the store, and what the customer has chosen of it. */
export const useOffer = (offerId: number, line: OfferLine | undefined) => {
  const dispatch = useAppDispatch();
  const [offer, setOffer] = useState<Offer | null>(null);
  const [picks, setPicks] = useState<Picks>({});
  const [hasFailed, setHasFailed] = useState(false);

  const load = useCallback(async () => {
    setHasFailed(false);
    const loaded = await dispatch(loadOffer(offerId));
    setHasFailed(!loaded);
    setOffer(loaded);
    if (loaded && line) setPicks(picksOf(loaded, line.groupProducts));
  }, [dispatch, offerId, line]);

  useEffect(() => {
    load();
  }, [load]);

  return { offer, picks, setPicks, hasFailed, retry: load };
};
