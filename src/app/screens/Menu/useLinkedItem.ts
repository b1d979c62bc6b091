import { findItemById } from '@services/menu/findItemById';
import type { LinkParams } from '@state/auth/slice';
import { showFailure } from '@state/dialog/failures';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { NavigationHandle } from '@state/nav/handle';
import type { ParamsOf } from '@state/nav/params';
import { navigateToPromo } from '@state/offer/open';
import { strings } from '@translations/home';
import { useEffect, useEffectEvent } from 'react';

/** Follows a link to a product or a promotion, once the menu is there. */
export const useLinkedItem = (
  navigation: NavigationHandle<ParamsOf<'Menu'>>,
  isReady: boolean,
  scrollTo: (key: string) => void,
) => {
  const dispatch = useAppDispatch();
  const menu = useAppSelector(state => state.menu.menuList);
  const link = navigation.getParam('queryParams');

  const follow = useEffectEvent(({ menuableId, menuableType, promoId }: LinkParams) => {
    navigation.setParams({ queryParams: null });
    const entry = findItemById(menu, Number(menuableId), menuableType);
    if (entry) scrollTo(`product${entry.id}`);
    if (promoId && !dispatch(navigateToPromo(Number(promoId)))) {
      dispatch(showFailure(strings.PROMO_DOES_NOT_EXIST()));
    }
  });

  useEffect(() => {
    if (link && isReady) follow(link);
  }, [link, isReady]);
};
