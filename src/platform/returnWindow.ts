/** The path to which pages in a separate window return. That window then sends its address to the app. */
const RETURN_PATH = '/return/';

/** The app's windows share this channel. Sign-in pages cut the tie between a window and the one that opened it. */
const CHANNEL = 'crustova-return';

export const returnAddress = (from: string) => `${window.location.origin}${RETURN_PATH}${from}`;

export const isReturnWindow = () => window.location.pathname.startsWith(RETURN_PATH);

/** Sends this window's address to the app and closes the window. Returns whether the browser allows that. */
export const handReturnOver = (): boolean => {
  new BroadcastChannel(CHANNEL).postMessage(window.location.href);
  window.close();
  return window.closed;
};

const stateOf = (address: string) => new URL(address).searchParams.get('state');

/**
 * Opens a page in a window, and resolves with the address to which it returns with the same state. If the customer
 * closes the window, it never resolves: a window whose tie is cut seems closed from the start.
 */
export const openReturnWindow = async (url: string): Promise<string> => {
  const page = window.open(url, '_blank', 'popup,width=420,height=760');
  if (!page) throw new Error('The browser has blocked the window.');
  const channel = new BroadcastChannel(CHANNEL);
  return new Promise(resolve => {
    channel.onmessage = ({ data }) => {
      if (stateOf(data) !== stateOf(url)) return;
      channel.close();
      resolve(data);
    };
  });
};
