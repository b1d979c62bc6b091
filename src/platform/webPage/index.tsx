import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import type { WebPageProps } from './types';

export type { WebPageHandle, WebPageProps } from './types';

/** A web page inside the app. */
export const WebPage = ({
  ref,
  source,
  style,
  userAgent,
  onNavigate,
  onError,
  mayLoad,
  showsLoading,
}: WebPageProps) => {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => {
    const stop = () => view.current?.stopLoading();
    return { stop, stay: stop };
  }, []);
  return (
    <WebView
      ref={view}
      source={source}
      style={style}
      userAgent={userAgent}
      startInLoadingState={showsLoading}
      onNavigationStateChange={({ url, title }) => onNavigate(url, title)}
      onShouldStartLoadWithRequest={mayLoad}
      onError={onError}
    />
  );
};
