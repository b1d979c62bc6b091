import Bugsnag from '@bugsnag/react-native';
import { asError, type CrashReporter } from './types';

/**
 * Removes the query from an address, because queries contain e-mail addresses, places and keys, and reports list all
 * requests.
 */
const withoutQuery = (address: string) => address.replace(/\?\S*/g, '');

/** Starts the service. Its key is in the native project, where app.config.js writes it. */
export const startBugsnag = (): CrashReporter => {
  Bugsnag.start({
    onBreadcrumb: ({ metadata }) => {
      for (const [name, value] of Object.entries(metadata)) {
        if (typeof value === 'string') metadata[name] = withoutQuery(value);
      }
    },
  });
  return { report: error => Bugsnag.notify(asError(error)) };
};
