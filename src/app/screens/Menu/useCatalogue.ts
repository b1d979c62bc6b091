import { useAppDispatch, useAppSelector } from '@state/hooks';
import { getCatalogue, isMenuOfStore, servingOf } from '@state/menu/catalogue';
import { reloadMenu } from '@state/menu/reload';
import { useCallback, useEffect } from 'react';

/** Reloads the menu when the chosen store changes. */
export const useCatalogue = () => {
  const dispatch = useAppDispatch();
  const isKnown = useAppSelector(isMenuOfStore);
  const hasStore = useAppSelector(state => servingOf(state) !== null);
  const isStoreLoading = useAppSelector(({ delivery }) => delivery.selectedStoreLoading);
  const isLoading = useAppSelector(
    ({ menu, offer }) => menu.menuListLoading || menu.bannersLoading || offer.promotionsLoading,
  );
  const hasFailed = useAppSelector(({ menu, offer }) => Boolean(menu.menuListError || offer.promotionsError));

  useEffect(() => {
    if (hasStore && !isKnown) dispatch(getCatalogue());
  }, [dispatch, hasStore, isKnown]);

  const reload = useCallback(() => dispatch(reloadMenu()), [dispatch]);

  return {
    isLoading: isLoading || (hasStore ? !isKnown : isStoreLoading),
    hasFailed: hasFailed || !hasStore,
    reload,
  };
};
