import { isBetween } from '@utils/dates';
import type { RootState } from '../rootState';

/** Whether alcohol is sold at this hour. Without hours it is never. */
export const canSellAlcohol = ({ settings }: RootState) => {
  const { openingAlcoholTime, closingAlcoholTime } = settings.settings;
  return Boolean(
    openingAlcoholTime && closingAlcoholTime && isBetween(openingAlcoholTime, closingAlcoholTime),
  );
};
