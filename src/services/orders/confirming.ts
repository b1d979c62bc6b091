import { deviceRecord, tabStorage } from '@platform/storage';
import { isNumber } from '@utils/shapes';

/** The time at which the customer has pressed "Confirmar", in milliseconds, until the order's result is known. */
const since = deviceRecord('@Order:confirmingSince', isNumber, tabStorage);

/** Without storage the order can be placed all the same. Only its loss can't be explained later. */
const ignore = () => undefined;

/** Remembers that an order is being confirmed, in case the app is ended or the page loaded anew meanwhile. */
export const confirming = {
  begin: () => since.set(Date.now()).catch(ignore),
  end: () => since.remove().catch(ignore),
  /** Returns when the interrupted confirmation began, or null if there was none, and forgets it. */
  takeInterrupted: async () => {
    const time = await since.get();
    await confirming.end();
    return time;
  },
};
