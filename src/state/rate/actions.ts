import { isPhoneApp } from '@constants/device';
import { systemAlert } from '@platform/systemAlert';
import { rateSettings } from '@services/rating';
import { strings } from '@translations/app';
import { goToPlatformStore } from '@utils/appStores';
import { isOdd } from '@utils/money';
import type { Thunk } from '../core/actions';

const PROMPT_DELAY = 1000;

const settle = () => rateSettings.update(before => ({ orders: before?.orders ?? 0, rated: true }));

/** Opens the app's page in the store. Then the app counts as rated. */
const rate = async () => {
  try {
    await goToPlatformStore();
    await settle();
  } catch {
    // The customer will be asked again later.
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

/** Counts an order. After every second one the customer is asked to rate the app, unless it runs in a browser. */
export const showRateModal = (): Thunk<Promise<void>> => async () => {
  const { orders, rated } = await rateSettings.update(before => ({
    orders: (before?.orders ?? 0) + 1,
    rated: before?.rated ?? false,
  }));
  if (isPhoneApp() && !rated && !isOdd(orders)) setTimeout(ask, PROMPT_DELAY);
};
