import { VERSION } from '@constants/device';
import { startMonitoring } from '@platform/monitoring';
import { splash } from '@platform/splash';

// These calls must run in this order, before any other module of the app is loaded.
startMonitoring(VERSION);
splash.keep();
