import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { backButton } from '../backButton';
import type { WebPageProps } from './types';

export type { WebPageHandle, WebPageProps } from './types';

/** How long after its load a page may take to tell its address. */
const ADDRESS_DELAY_MS = 1000;

const EMPTY = 'about:blank';

/** An empty page, which writes the text that it is given. One written right here would run under the app's own rules. */
const WRITER = '/givenHtml.html';

const addressOf = (source: WebPageProps['source']) => {
  if (!source) return EMPTY;
  return 'html' in source ? WRITER : source.uri;
};

/**
 * A web page inside the app. The browser hides where a page of another origin is, so the pages tell it
 * themselves; one that has loaded and tells nothing is the browser's own error page. The page's scripts get
 * no access to the app's storage.
 */
export const WebPage = ({ ref, source, style, onNavigate, onError, mayLoad }: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const hasToldAddress = useRef(false);
  const hasWritten = useRef(false);

  const stop = () => {
    if (frame.current) frame.current.src = EMPTY;
  };
  // A page tells its address once it is shown: there is nothing left to keep from loading.
  const stay = () => undefined;
  useImperativeHandle(ref, () => ({ stop, stay }));

  useEffect(() => backButton.pageClosed, []);

  useEffect(() => {
    const onMessage = ({ source: sender, data }: MessageEvent) => {
      if (sender !== frame.current?.contentWindow || data?.type !== 'navigation') return;
      hasToldAddress.current = true;
      const { url, title } = data;
      if (mayLoad && !mayLoad({ url })) stop();
      else onNavigate(url, title);
    };
    window.addEventListener('message', onMessage);
    return () => window.removeEventListener('message', onMessage);
  });

  const onLoad = () => {
    if (!source) return;
    if ('html' in source) {
      if (!hasWritten.current)
        frame.current?.contentWindow?.postMessage({ type: 'html', html: source.html }, '*');
      hasWritten.current = true;
      return;
    }
    setTimeout(() => {
      if (frame.current && !hasToldAddress.current) onError();
    }, ADDRESS_DELAY_MS);
  };

  return (
    <View style={[{ flex: 1 }, style]}>
      <iframe
        ref={frame}
        title="web"
        sandbox="allow-scripts allow-forms"
        src={addressOf(source)}
        onLoad={onLoad}
        style={{ flex: 1, border: 0 }}
      />
    </View>
  );
};
