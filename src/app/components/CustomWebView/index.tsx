import { ErrorState } from '@components/ErrorState';
import { useNavigationHandle } from '@components/NavigationContext';
import { withWebViewLoader } from '@components/withWebViewLoader';
import { WebPage, type WebPageHandle } from '@platform/webPage';
import { useRef, useState } from 'react';
import type { CustomWebViewProps } from './types';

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
      page.current?.stop();
      onNavigationStateEnded?.(url);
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
