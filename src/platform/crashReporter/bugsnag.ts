import Bugsnag from '@bugsnag/react-native';
import { asError, type CrashReporter } from './types';

/** The key lies in the native project, where the app's configuration puts it. */
export const startBugsnag = (): CrashReporter => {
  Bugsnag.start();
  return { report: error => Bugsnag.notify(asError(error)) };
};
