export { localCrashReporter as crashReporter } from './local';
