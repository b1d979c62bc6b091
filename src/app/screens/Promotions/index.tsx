import { useAppSelector } from '@state/hooks';
import { availablePromotionsSelector } from '@state/offer/selectors';
import { PromotionsCarousel } from './PromotionsCarousel';

export const Promotions = () => (
  <PromotionsCarousel promotions={useAppSelector(availablePromotionsSelector)} />
);
