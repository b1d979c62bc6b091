/** Pages that a window of their own shows come back to this path, whose address is handed to the app. */
const RETURN_PATH = '/return/';

const MESSAGE = 'crustova-return';

const CLOSED_CHECK_MS = 500;

export const returnAddress = (from: string) => `${window.location.origin}${RETURN_PATH}${from}`;

/** In a window that has come back: hands its address over and closes it. Tells whether it was one. */
export const handReturnOver = (): boolean => {
  const opener: Window | null = window.opener;
  if (!opener || !window.location.pathname.startsWith(RETURN_PATH)) return false;
  opener.postMessage({ type: MESSAGE, url: window.location.href }, window.location.origin);
  window.close();
  return true;
};

export interface ReturnWindow {
  /** The address with which the page came back, or null when the window was closed before. */
  returned: Promise<string | null>;
  close: () => void;
}

export const openReturnWindow = (url: string): ReturnWindow => {
  const page = window.open(url, '_blank', 'popup,width=420,height=760');
  const returned = new Promise<string | null>(resolve => {
    const finish = (address: string | null) => {
      window.removeEventListener('message', onMessage);
      clearInterval(timer);
      resolve(address);
    };
    const onMessage = ({ source, origin, data }: MessageEvent) => {
      if (source === page && origin === window.location.origin && data?.type === MESSAGE) finish(data.url);
    };
    const timer = setInterval(() => {
      if (!page || page.closed) finish(null);
    }, CLOSED_CHECK_MS);
    window.addEventListener('message', onMessage);
  });
  return { returned, close: () => page?.close() };
};
