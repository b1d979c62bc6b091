import NewRelic from 'newrelic-react-native-agent';
import { build } from '../build';
import { outsideServices } from '../outsideServices';

/** Bodies and payment pages hold passwords and card numbers: neither is captured. */
const options = {
  analyticsEventEnabled: true,
  crashReportingEnabled: true,
  interactionTracingEnabled: true,
  networkRequestEnabled: true,
  networkErrorRequestEnabled: true,
  httpRequestBodyCaptureEnabled: false,
  webViewInstrumentation: false,
  loggingEnabled: true,
  logLevel: NewRelic.LogLevel.INFO,
  collectorAddress: '',
  crashCollectorAddress: '',
};

export const startMonitoring = (version: string) => {
  if (!outsideServices.monitoring) return;
  NewRelic.startAgent(build.NEW_RELIC_API_KEY, options);
  NewRelic.setJSAppVersion(version);
};
