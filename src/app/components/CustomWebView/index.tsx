import { ErrorState } from '@components/ErrorState';
import { useNavigationHandle } from '@components/NavigationContext';
import { withWebViewLoader } from '@components/withWebViewLoader';
import { WebPage, type WebPageHandle, type WebPageProps } from '@platform/webPage';
import { useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface CustomWebViewProps {
  source?: WebPageProps['source'];
  style?: StyleProp<ViewStyle>;
  userAgent?: string;
  /** Whether the source is a form that submits itself, so that no spinner is shown at first. */
  isHTMLSource?: boolean;
  /** Whether an address is the one at which the flow ends. */
  stopRedirectionCondition: (url: string) => unknown;
  /** Receives that address once, and hides the page. Without this the page remains visible. */
  onNavigationStateEnded?: (url: string) => void;
  /** Receives all other addresses. */
  onNavigationStateChanged?: (url: string, title: string) => void;
  /** Whether the page may open an address. */
  onShouldStartLoadWithRequest?: WebPageProps['mayLoad'];
  /** Whether to show a spinner in place of the page. */
  loading?: boolean;
  /** Whether the page loads invisibly. */
  keepLoading?: boolean;
}

const RedirectedPage = ({
  source,
  style,
  userAgent,
  isHTMLSource = false,
  stopRedirectionCondition,
  onNavigationStateEnded,
  onNavigationStateChanged,
  onShouldStartLoadWithRequest,
}: CustomWebViewProps) => {
  const { goBack } = useNavigationHandle();
  const page = useRef<WebPageHandle>(null);
  const redirected = useRef(false);
  const [hasFailed, setHasFailed] = useState(false);

  const onNavigate = (url: string, title: string) => {
    if (stopRedirectionCondition(url) && !redirected.current) {
      redirected.current = true;
      if (!onNavigationStateEnded) return page.current?.stay();
      page.current?.stop();
      onNavigationStateEnded(url);
    } else {
      onNavigationStateChanged?.(url, title);
    }
  };

  if (hasFailed) return <ErrorState handleError={() => setHasFailed(false)} />;
  return (
    <WebPage
      ref={page}
      source={source}
      style={style}
      userAgent={userAgent}
      showsLoading={!isHTMLSource}
      onNavigate={onNavigate}
      // The flow's last address needn't be a page that can be loaded.
      onError={() => setHasFailed(!redirected.current)}
      onGone={goBack}
      mayLoad={onShouldStartLoadWithRequest}
    />
  );
};

/** Shows an outside page, such as a payment's, until it reaches the address at which its flow ends. */
export const CustomWebView = withWebViewLoader<CustomWebViewProps>(
  ({ loading }) => loading,
  ({ keepLoading }) => keepLoading,
  true,
)(RedirectedPage);
