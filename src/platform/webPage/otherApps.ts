import { links } from '../links';

/** What pages and their frames are made of themselves. */
export const isOfPages = (address: string) => /^(https?|about|blob|data):/i.test(address);

/** The phone's own files, and code: no page may have them opened. */
const isForbidden = (address: string) => /^(file|content|javascript):/i.test(address);

/** Android's pages may write `bank://pay` as `intent://pay#Intent;scheme=bank;…;end`, with a page for who lacks the app. */
const readIntent = (address: string) => {
  const [, place, details = ''] = /^intent:(.*)(#Intent;.*)$/i.exec(address) ?? [];
  if (place === undefined) return { target: address, page: '' };
  const [, scheme] = /;scheme=([^;]+)/.exec(details) ?? [];
  const [, page = ''] = /;S\.browser_fallback_url=([^;]+)/.exec(details) ?? [];
  return { target: `${scheme}:${place}`, page };
};

/** Hands an address to the app that it is for. Without that app, the page that may stand in for it is given back. */
export const openApp = async (address: string): Promise<string | undefined> => {
  const { target, page } = readIntent(address);
  if (isForbidden(target)) return undefined;
  try {
    await links.open(target);
    return undefined;
  } catch {
    const instead = decodeURIComponent(page);
    return instead.startsWith('https://') ? instead : undefined;
  }
};
