import { openProduct } from '@components/productSheets';
import { isOffer, isPizza, isVariant } from '@constants/products';
import type { Banner } from '@services/models/menu';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { menuSlice } from '@state/menu/slice';
import { openOffer } from '@state/offer/open';
import { useLatestCallback } from '@utils/useLatestCallback';

/** Opens what a banner is about, or shows it in the list. */
export const useBannerPress = (scrollTo: (key: string) => void) => {
  const dispatch = useAppDispatch();
  const menu = useAppSelector(state => state.menu.menuList);
  const promotions = useAppSelector(({ offer }) => offer.promotions);

  return useLatestCallback(({ bannerableType: type, bannerableId, bannerable }: Banner) => {
    if (isOffer(type)) {
      const isMeant = ({ id }: { id: number }) => id === bannerableId;
      const offer = promotions.find(each => isMeant(each) || each.variants?.some(isMeant));
      if (offer) dispatch(openOffer({ ...offer, selectedPromotionVariantId: bannerableId }));
      return;
    }
    const productId = isVariant(type) ? bannerable.productId : bannerableId;
    const entry = menu.find(
      each => each.menuableId === productId && isPizza(each.menuableType) === isPizza(type),
    );
    if (!entry) return;
    const variantId = entry.variants?.find(each => isVariant(type) && each.menuableId === bannerableId)?.id;
    if (variantId) dispatch(menuSlice.actions.CHANGE_MENU_VARIANT({ key: entry.id, value: variantId }));
    if (variantId && isPizza(type)) dispatch(openProduct({ ...entry, selectedVariantId: variantId }));
    else scrollTo(`product${entry.id}`);
  });
};
