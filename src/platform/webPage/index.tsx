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
  useImperativeHandle(ref, () => {
    const stop = () => view.current?.stopLoading();
    return { stop, stay: stop };
  }, []);

  const onRequest = ({ url, isTopFrame }: { url: string; isTopFrame?: boolean }) => {
    if (isOfPages(url)) return mayLoad?.({ url }) ?? true;
    // A frame may show what is no business of the bank's. Android doesn't tell who asks.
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
      // Otherwise the library itself opens what isn't of the web, and frames with a text of their own stay empty.
      originWhitelist={['*']}
      onShouldStartLoadWithRequest={onRequest}
      onError={onError}
      onContentProcessDidTerminate={onGone}
      onRenderProcessGone={onGone}
      // On Android a new window would open in the browser, and the way back to the app with it.
      setSupportMultipleWindows={false}
      // Whoever uses the phone next isn't known to the gateway.
      incognito
    />
  );
};
