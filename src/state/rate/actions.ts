import { systemAlert } from '@platform/systemAlert';
import { rateSettings } from '@services/rating';
import { strings } from '@translations/app';
import { goToPlatformStore } from '@utils/appStores';
import { isOdd } from '@utils/money';
import type { Thunk } from '../core/actions';

const PROMPT_DELAY = 1000;

const settle = () => rateSettings.update(before => ({ orders: before?.orders ?? 0, rated: true }));

/** The customer has rated the app once its page has opened. */
const rate = async () => {
  try {
    await goToPlatformStore();
    await settle();
  } catch {
    // Asked again later.
  }
};

const ask = () =>
  systemAlert(strings.RATE_TITLE(), strings.RATE_SUBTITLE(), {
    acceptText: strings.RATE_CONFIRM(),
    onAccept: rate,
    laterText: strings.RATE_LATER(),
    denyText: strings.RATE_DENIED(),
    onDeny: settle,
  });

/** Counts an order and, after every second one, asks for a rating of the app. */
export const showRateModal = (): Thunk<Promise<void>> => async () => {
  const { orders, rated } = await rateSettings.update(before => ({
    orders: (before?.orders ?? 0) + 1,
    rated: before?.rated ?? false,
  }));
  if (!rated && !isOdd(orders)) setTimeout(ask, PROMPT_DELAY);
};
