import { crashReporter } from '@platform/crashReporter';
import { wait } from './retry';

/** In milliseconds. */
const RETRY_DELAY = 2000;

/** What a broken connection keeps away is asked for until it comes. */
export const persist = <Loaded>(load: () => Promise<Loaded>): Promise<Loaded> => {
  const tryAgain = async (): Promise<Loaded> => {
    await wait(RETRY_DELAY);
    return load().catch(tryAgain);
  };
  return load().catch(error => {
    crashReporter.report(error);
    return tryAgain();
  });
};
