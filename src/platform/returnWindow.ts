/** The path to which pages in a separate window return. That window then sends its address to the app. */
const RETURN_PATH = '/return/';

const MESSAGE = 'crustova-return';

const CLOSED_CHECK_MS = 250;

export const returnAddress = (from: string) => `${window.location.origin}${RETURN_PATH}${from}`;

/**
 * Sends this window's address to the app and closes the window, if it has returned from an outside page. Returns
 * whether that is so.
 */
export const handReturnOver = (): boolean => {
  const opener: Window | null = window.opener;
  if (!opener || !window.location.pathname.startsWith(RETURN_PATH)) return false;
  opener.postMessage({ type: MESSAGE, url: window.location.href }, window.location.origin);
  window.close();
  return true;
};

/** Opens a window, and returns the address to which its page returns; null if the customer closes it before. */
export const openReturnWindow = async (url: string): Promise<string | null> => {
  const page = window.open(url, '_blank', 'popup,width=420,height=760');
  if (!page) throw new Error('The browser has blocked the window.');
  return new Promise(resolve => {
    const finish = (address: string | null) => {
      window.removeEventListener('message', onMessage);
      clearInterval(timer);
      resolve(address);
    };
    const onMessage = ({ source, origin, data }: MessageEvent) => {
      if (source === page && origin === window.location.origin && data?.type === MESSAGE) finish(data.url);
    };
    let wasClosed = false;
    // A message that the window sent before it closed may still arrive.
    const timer = setInterval(() => {
      if (wasClosed) finish(null);
      wasClosed = page.closed;
    }, CLOSED_CHECK_MS);
    window.addEventListener('message', onMessage);
  });
};
