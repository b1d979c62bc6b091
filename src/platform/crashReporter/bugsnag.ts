import Bugsnag from '@bugsnag/react-native';
import { asError, type CrashReporter } from './types';

/** E-mails, places and keys stand in the queries of requests, which reports list. */
const withoutQuery = (address: string) => address.replace(/\?\S*/g, '');

/** The key lies in the native project, where the app's configuration puts it. */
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
