import { crashReporter } from '@platform/crashReporter';
import { wait } from './retry';

/** The pause between two attempts, in milliseconds. */
const RETRY_DELAY = 2000;

/** Repeats a loading that fails because of the connection until it succeeds. */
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
