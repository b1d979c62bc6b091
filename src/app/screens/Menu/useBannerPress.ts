import { openProduct } from '@components/productSheets';
import { isOffer, isPizza, isVariant } from '@constants/products';
import { findItemById } from '@services/menu/findItemById';
import type { Banner } from '@services/models/menu';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { menuSlice } from '@state/menu/slice';
import { navigateToPromo } from '@state/offer/open';
import { useLatestCallback } from '@utils/useLatestCallback';

/** Returns the function that opens what a banner advertises, or scrolls to it. */
export const useBannerPress = (scrollTo: (key: string) => void) => {
  const dispatch = useAppDispatch();
  const menu = useAppSelector(state => state.menu.menuList);

  return useLatestCallback(({ bannerableType: type, bannerableId, bannerable }: Banner) => {
    if (isOffer(type)) {
      dispatch(navigateToPromo(bannerableId));
      return;
    }
    const productId = isVariant(type) ? bannerable.productId : bannerableId;
    const entry = findItemById(menu, productId, type);
    if (!entry) return;
    const variantId = entry.variants?.find(each => isVariant(type) && each.menuableId === bannerableId)?.id;
    if (variantId) dispatch(menuSlice.actions.CHANGE_MENU_VARIANT({ key: entry.id, value: variantId }));
    if (variantId && isPizza(type)) dispatch(openProduct({ ...entry, selectedVariantId: variantId }));
    else scrollTo(`product${entry.id}`);
  });
};
