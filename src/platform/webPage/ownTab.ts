import type { WebPageProps } from './types';

/** A page of the app whose frame shows HTML without the app's rights. Links and forms leave the frame. */
const SANDBOX = '/givenHtml.html';

/**
 * Opens a page in a browser's tab of its own, and returns the function that closes it. Needs a press, or is blocked. The
 * tab keeps its `opener`, without which it couldn't be closed; pages that cut this tie stay open.
 */
export const openTab = (source: NonNullable<WebPageProps['source']>) => {
  const tab = window.open('html' in source ? SANDBOX : source.uri, '_blank');
  if (!tab) return undefined;
  if ('html' in source) {
    tab.addEventListener('load', () => {
      const frame = tab.document.querySelector('iframe');
      if (frame) frame.srcdoc = `<base target="_top">${source.html}`;
    });
  }
  return () => tab.close();
};
