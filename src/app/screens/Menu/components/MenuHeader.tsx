import type { Order } from '@services/models/order';
import { useAppDispatch, useAppSelector } from '@state/hooks';
import { quickOrderToCart } from '@state/order/quickOrder';
import { memo } from 'react';
import { useBannerPress } from '../useBannerPress';
import { BannerCarousel } from './BannerCarousel';
import { MenuSearchBar } from './MenuSearchBar';
import { RepeatLastOrderCard } from './RepeatLastOrderCard';

interface Props {
  phrase: string;
  onSearch: (phrase: string) => void;
  scrollTo: (key: string) => void;
  lastOrder: Order | null;
  quickOrder: Order | null;
}

/** The part above the menu's sections, with a search and shortcuts. */
export const MenuHeader = memo(({ phrase, onSearch, scrollTo, lastOrder, quickOrder }: Props) => {
  const dispatch = useAppDispatch();
  const banners = useAppSelector(({ menu }) => menu.banners);
  const pressBanner = useBannerPress(scrollTo);
  return (
    <>
      <MenuSearchBar phrase={phrase} onChange={onSearch} />
      {phrase.trim() === '' && (
        <>
          <BannerCarousel
            onQuickOrder={quickOrder && (() => dispatch(quickOrderToCart()))}
            banners={banners}
            onPress={pressBanner}
          />
          {lastOrder && <RepeatLastOrderCard order={lastOrder} />}
        </>
      )}
    </>
  );
});
MenuHeader.displayName = 'MenuHeader';
