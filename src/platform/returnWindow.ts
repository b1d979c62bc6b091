/** The path to which pages in a separate window return. That window then sends its address to the app. */
const RETURN_PATH = '/return/';

/** The app's windows share this channel. Sign-in pages cut the tie between a window and the one that opened it. */
const CHANNEL = 'crustova-return';

const CLOSED_CHECK_MS = 250;

export const returnAddress = (from: string) => `${window.location.origin}${RETURN_PATH}${from}`;

/**
 * Sends this window's address to the app and closes the window, if it has returned from an outside page. Returns
 * whether that is so.
 */
export const handReturnOver = (): boolean => {
  if (!window.location.pathname.startsWith(RETURN_PATH)) return false;
  new BroadcastChannel(CHANNEL).postMessage(window.location.href);
  window.close();
  return window.closed;
};

const stateOf = (address: string) => new URL(address).searchParams.get('state');

/**
 * Opens a window, and returns the address to which its page returns with the same state; null if the customer closes it
 * before.
 */
export const openReturnWindow = async (url: string): Promise<string | null> => {
  const page = window.open(url, '_blank', 'popup,width=420,height=760');
  if (!page) throw new Error('The browser has blocked the window.');
  const channel = new BroadcastChannel(CHANNEL);
  return new Promise(resolve => {
    const finish = (address: string | null) => {
      channel.close();
      clearInterval(timer);
      resolve(address);
    };
    channel.onmessage = ({ data }) => {
      if (stateOf(data) === stateOf(url)) finish(data);
    };
    let wasClosed = false;
    // A message that the window sent before it closed may still arrive.
    const timer = setInterval(() => {
      if (wasClosed) finish(null);
      // A window whose tie is cut seems closed, too. The customer is still there while this one lacks the focus.
      wasClosed = page.closed && document.hasFocus();
    }, CLOSED_CHECK_MS);
  });
};
