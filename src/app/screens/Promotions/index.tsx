import { useAppSelector } from '@state/hooks';
import { PromotionsCarousel } from './PromotionsCarousel';

export const Promotions = () => (
  <PromotionsCarousel promotions={useAppSelector(({ offer }) => offer.promotions)} />
);
