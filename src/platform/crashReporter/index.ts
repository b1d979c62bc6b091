import { outsideServices } from '../outsideServices';
import { startBugsnag } from './bugsnag';
import { localCrashReporter } from './local';

export const crashReporter = outsideServices.crashReports ? startBugsnag() : localCrashReporter;
