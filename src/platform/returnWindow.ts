/** Pages that a window of their own shows come back to this path, whose address is handed to the app. */
const RETURN_PATH = '/return/';

const MESSAGE = 'crustova-return';

const CLOSED_CHECK_MS = 250;

export const returnAddress = (from: string) => `${window.location.origin}${RETURN_PATH}${from}`;

/** In a window that has come back: hands its address over and closes it. Tells whether it was one. */
export const handReturnOver = (): boolean => {
  const opener: Window | null = window.opener;
  if (!opener || !window.location.pathname.startsWith(RETURN_PATH)) return false;
  opener.postMessage({ type: MESSAGE, url: window.location.href }, window.location.origin);
  window.close();
  return true;
};

/** Gives the address with which the page comes back, or null when the window is closed before. */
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
    // What a window has said before it closed may still be on its way.
    const timer = setInterval(() => {
      if (wasClosed) finish(null);
      wasClosed = page.closed;
    }, CLOSED_CHECK_MS);
    window.addEventListener('message', onMessage);
  });
};
