import NewRelic from 'newrelic-react-native-agent';
import { build } from '../build';
import { outsideServices } from '../outsideServices';

const options = {
  analyticsEventEnabled: true,
  crashReportingEnabled: true,
  interactionTracingEnabled: true,
  networkRequestEnabled: true,
  networkErrorRequestEnabled: true,
  // Answers contain tokens, and payment pages card numbers.
  httpResponseBodyCaptureEnabled: false,
  webViewInstrumentation: false,
  loggingEnabled: true,
  logLevel: 'INFO',
  collectorAddress: '',
  crashCollectorAddress: '',
};

export const startMonitoring = (version: string) => {
  if (!outsideServices.monitoring) return;
  NewRelic.startAgent(build.NEW_RELIC_API_KEY, options);
  NewRelic.setJSAppVersion(version);
};
