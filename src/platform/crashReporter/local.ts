import { reportLocally } from '../outsideServices';
import { asError, type CrashReporter } from './types';

export const localCrashReporter: CrashReporter = {
  report: error => {
    const { name, message } = asError(error);
    console.warn(`${name}: ${message}`);
    reportLocally('crash_reports', name, { message });
  },
};
