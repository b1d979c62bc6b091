import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { backButton } from '../backButton';
import type { WebPageProps } from './types';

export type { WebPageHandle, WebPageProps } from './types';

/** How long a page may take after loading to report its address, in milliseconds. */
const ADDRESS_DELAY_MS = 1000;

const EMPTY = 'about:blank';

/**
 * An empty page that displays the given HTML. If the HTML were written here directly, its scripts would run with the
 * app's rights.
 */
const WRITER = '/givenHtml.html';

const addressOf = (source: WebPageProps['source']) => {
  if (!source) return EMPTY;
  return 'html' in source ? WRITER : source.uri;
};

/**
 * A web page inside the app. Browsers hide the address of another site's page, so our pages report it themselves. A
 * page that has loaded and reports nothing is the browser's error page. The page's scripts can't access the app's
 * storage.
 */
export const WebPage = ({ ref, source, style, onNavigate, onError, mayLoad }: WebPageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const hasToldAddress = useRef(false);
  const hasWritten = useRef(false);

  const stop = () => {
    if (frame.current) frame.current.src = EMPTY;
  };
  // The page is already displayed when it reports its address, so there is nothing to stop.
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
