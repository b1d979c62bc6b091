import type { Store } from '@services/models/store';
import { nextOpening } from '@state/delivery/dispatchRules';
import { getDay } from '@translations/names';
import { strings } from '@translations/stores';
import { now } from '@utils/clock';
import { weekdayOf } from '@utils/dates';

/** Returns a sentence about when a closed store opens. */
export const openingText = (store: Store) => {
  const today = now().getDay();
  const opening = nextOpening(store, today);
  if (!opening) return undefined;
  const { time, days } = opening;
  if (days === 0) return strings.OPEN_TIME(time);
  return days === 1
    ? strings.OPEN_TOMORROW_TIME(time)
    : strings.OPEN_DAY_TIME(getDay(weekdayOf((today + days) % 7))?.toLowerCase(), time);
};

/** The sentence already contains the word for "store", with which many stores' names begin. */
export const closedText = ({ name }: Store) =>
  strings.STORE_IS_CLOSED(name.replace(/^(tienda|loja)\s+/i, ''));
