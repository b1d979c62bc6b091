import { VERSION } from '@constants/device';
import { startMonitoring } from '@platform/monitoring';
import { splash } from '@platform/splash';

// What has to run before any other module of the app is loaded, in this order.
startMonitoring(VERSION);
splash.keep();
