import { findItemById } from '@services/menu/findItemById';
import { takeLinkedItem } from '@state/auth/session/links';
import type { LinkedItem } from '@state/auth/slice';
import { showFailure } from '@state/dialog/failures';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { navigateToPromo } from '@state/offer/open';
import { strings } from '@translations/home';
import { useEffect, useEffectEvent } from 'react';

/** Opens the product or promotion of a link once the menu has loaded. */
export const useLinkedItem = (isReady: boolean, scrollTo: (key: string) => void) => {
  const dispatch = useAppDispatch();
  const menu = useAppSelector(state => state.menu.menuList);
  const item = useAppSelector(({ auth }) => auth.linkedItem);

  const follow = useEffectEvent(({ menuableId, menuableType, promoId }: LinkedItem) => {
    dispatch(takeLinkedItem());
    const entry = findItemById(menu, Number(menuableId), menuableType);
    if (entry) scrollTo(`product${entry.id}`);
    if (promoId && !dispatch(navigateToPromo(Number(promoId)))) {
      dispatch(showFailure(strings.PROMO_DOES_NOT_EXIST()));
    }
  });

  useEffect(() => {
    if (item && isReady) follow(item);
  }, [item, isReady]);
};
