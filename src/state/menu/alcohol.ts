import type { MenuEntry } from '@services/models/menu';
import { isBetween } from '@utils/dates';
import type { RootState } from '../rootState';

/** Whether alcohol may be sold at this hour. Without a setting it never may. */
export const canSellAlcohol = ({ settings }: RootState) => {
  const { openingAlcoholTime, closingAlcoholTime } = settings.settings;
  return Boolean(
    openingAlcoholTime && closingAlcoholTime && isBetween(openingAlcoholTime, closingAlcoholTime),
  );
};

/** Whether a product can't be bought at this hour because it contains alcohol. */
export const shouldShowAlcoholNotAvailableMessage = (state: RootState, { menuable }: MenuEntry) =>
  Boolean(menuable.isAlcohol) && !canSellAlcohol(state);
