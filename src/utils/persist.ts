import { crashReporter } from '@platform/crashReporter';

/** In milliseconds. */
const RETRY_DELAY = 2000;

/** What a broken connection keeps away is asked for until it comes. */
export const persist = <Loaded>(load: () => Promise<Loaded>): Promise<Loaded> => {
  const retry = async (): Promise<Loaded> => {
    await new Promise(resolve => setTimeout(resolve, RETRY_DELAY));
    return load().catch(retry);
  };
  return load().catch(error => {
    crashReporter.report(error);
    return retry();
  });
};
