import type { MenuEntry } from '@services/models/menu';
import { isBetween } from '@utils/dates';
import type { RootState } from '../rootState';

/** Whether alcohol is sold at this hour. Without hours it is never. */
export const canSellAlcohol = ({ settings }: RootState) => {
  const { openingAlcoholTime, closingAlcoholTime } = settings.settings;
  return Boolean(
    openingAlcoholTime && closingAlcoholTime && isBetween(openingAlcoholTime, closingAlcoholTime),
  );
};

/** Whether a product can't be had at this hour. */
export const shouldShowAlcoholNotAvailableMessage = (state: RootState, { menuable }: MenuEntry) =>
  Boolean(menuable.isAlcohol) && !canSellAlcohol(state);
