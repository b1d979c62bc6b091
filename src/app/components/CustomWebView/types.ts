import type { WebPageProps } from '@platform/webPage';
import type { StyleProp, ViewStyle } from 'react-native';

export interface CustomWebViewProps {
  source?: WebPageProps['source'];
  /** What the page is about. Browsers say it before they open the page. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  userAgent?: string;
  /** Whether the source is a form that submits itself, so that no spinner is shown at first. */
  isHTMLSource?: boolean;
  /** Whether an address is the one at which the flow ends. */
  stopRedirectionCondition: (url: string) => unknown;
  /** Receives that address once. */
  onNavigationStateEnded?: (url: string) => void;
  /** Receives all other addresses. */
  onNavigationStateChanged?: (url: string, title: string) => void;
  /**
   * Asks the backend whether the flow has ended, and if so leaves the screen. Browsers hide the page's addresses. The
   * flow may even end before its page is opened, on an earlier page that still has a tab.
   */
  findEnd?: (isOpened: boolean) => Promise<unknown>;
  /** Whether the page may open an address. */
  onShouldStartLoadWithRequest?: WebPageProps['mayLoad'];
  /** Whether to show a spinner in place of the page. */
  loading?: boolean;
  /** Whether the page loads invisibly. */
  keepLoading?: boolean;
}
