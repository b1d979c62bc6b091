import { CustomWebView } from '@components/CustomWebView';
import { PUSH_NOTIFICATION_TYPES } from '@services/notifications';

/** The pages of a satisfaction survey, and none that they lead to. */
export const NpsWebView = ({ url }: { url: string }) => (
  <CustomWebView
    source={{ uri: url }}
    stopRedirectionCondition={address => !address.includes(PUSH_NOTIFICATION_TYPES.NPS)}
  />
);
