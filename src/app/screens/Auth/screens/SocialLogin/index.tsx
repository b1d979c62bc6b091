import { CustomWebView } from '@components/CustomWebView';
import { USER_AGENT } from '@constants/device';
import type { ScreenProps } from '@state/nav/handle';

const never = () => false;
const nothing = () => undefined;

/** A social provider's page. The header shows the provider's name. */
export const SocialLogin = ({ navigation }: ScreenProps<'SocialLogin'>) => (
  <CustomWebView
    source={navigation.getParam('source')}
    userAgent={USER_AGENT}
    stopRedirectionCondition={never}
    onNavigationStateEnded={nothing}
  />
);
