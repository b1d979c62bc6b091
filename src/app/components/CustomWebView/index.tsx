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
  /** The source is a form that posts itself: the page starts without a sign that it loads. */
  isHTMLSource?: boolean;
  /** Recognises the address at which the flow ends. */
  stopRedirectionCondition: (url: string) => unknown;
  /** Gets that address, once. Without it the page stays in sight. */
  onNavigationStateEnded?: (url: string) => void;
  /** Gets every other address. */
  onNavigationStateChanged?: (url: string, title: string) => void;
  /** Whether a requested address may load in the page. */
  onShouldStartLoadWithRequest?: WebPageProps['mayLoad'];
  /** There is nothing to show yet. */
  loading?: boolean;
  /** The page loads, but out of sight. */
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
      // The end of a flow need not be a page that can load.
      onError={() => setHasFailed(!redirected.current)}
      onGone={goBack}
      mayLoad={onShouldStartLoadWithRequest}
    />
  );
};

/** A page of a payment or another outside flow, followed until it reaches the address that ends the flow. */
export const CustomWebView = withWebViewLoader<CustomWebViewProps>(
  ({ loading }) => loading,
  ({ keepLoading }) => keepLoading,
  true,
)(RedirectedPage);
