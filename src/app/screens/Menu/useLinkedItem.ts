import type { LinkParams } from '@state/auth/slice';
import { showFailure } from '@state/dialog/failures';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import type { NavigationHandle } from '@state/nav/handle';
import type { ParamsOf } from '@state/nav/params';
import { openOffer } from '@state/offer/open';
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
  const promotions = useAppSelector(({ offer }) => offer.promotions);
  const link = navigation.getParam('queryParams');

  const follow = useEffectEvent(({ menuableId, promoId }: LinkParams) => {
    navigation.setParams({ queryParams: null });
    const entry = menu.find(each => each.menuableId === Number(menuableId));
    if (entry) scrollTo(`product${entry.id}`);
    if (!promoId) return;
    const id = Number(promoId);
    const offer = promotions.find(
      each => each.id === id || each.variants?.some(variant => variant.id === id),
    );
    if (!offer) dispatch(showFailure(strings.PROMO_DOES_NOT_EXIST()));
    else dispatch(openOffer({ ...offer, selectedPromotionVariantId: id }));
  });

  useEffect(() => {
    if (link && isReady) follow(link);
  }, [link, isReady]);
};
