import { CustomWebView } from '@components/CustomWebView';
import { PUSH_NOTIFICATION_TYPES } from '@services/notifications';

/** Shows a satisfaction survey. Links to other pages are ignored. */
export const NpsWebView = ({ url, message }: { url: string; message: string }) => (
  <CustomWebView
    source={{ uri: url }}
    title={message}
    stopRedirectionCondition={address => !address.includes(PUSH_NOTIFICATION_TYPES.NPS)}
  />
);
