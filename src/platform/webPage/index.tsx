import { useImperativeHandle, useRef } from 'react';
import { WebView } from 'react-native-webview';
import { isOfPages, openApp } from './otherApps';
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
  onGone,
  mayLoad,
  showsLoading,
}: WebPageProps) => {
  const view = useRef<WebView>(null);
  useImperativeHandle(ref, () => ({ stop: () => view.current?.stopLoading() }), []);

  const onRequest = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
    if (isOfPages(url)) return mayLoad?.({ url }) ?? true;
    // Only the main page's address counts, because the bank needn't know what a frame shows. Android doesn't tell which
    // of them asks.
    if (isTopFrame !== false) {
      const load = (page?: string) =>
        page && view.current?.injectJavaScript(`location.href = ${JSON.stringify(page)};`);
      openApp(url).then(load, () => undefined);
    }
    return false;
  };

  return (
    <WebView
      ref={view}
      source={source}
      style={style}
      userAgent={userAgent}
      startInLoadingState={showsLoading}
      onNavigationStateChange={({ url, title }) => onNavigate(url, title)}
      // Otherwise the library opens other apps' addresses by itself, and leaves frames with inline text empty.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={onRequest}
      onError={onError}
      onContentProcessDidTerminate={onGone}
      onRenderProcessGone={onGone}
      // On Android a new window would open in the browser, from which there is no way back to the app.
      setSupportMultipleWindows={false}
      // The gateway must not recognise the next person who uses this phone.
      incognito
    />
  );
};
