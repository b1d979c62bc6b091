import { links } from '../links';

/** Whether an address belongs to a web page or its frames, and not to another app. */
export const isOfPages = (address: string) => /^(https?|about|blob|data):/i.test(address);

/** Whether no page may open the address, because it is code or one of the phone's own files. */
const isForbidden = (address: string) => /^(file|content|javascript):/i.test(address);

/**
 * Converts Android's form `intent://pay#Intent;scheme=bank;…;end` to `bank://pay`, with the page for customers who
 * don't have the app.
 */
const readIntent = (address: string) => {
  const [, place, details = ''] = /^intent:(.*)(#Intent;.*)$/i.exec(address) ?? [];
  if (place === undefined) return { target: address, page: '' };
  const [, scheme] = /;scheme=([^;]+)/.exec(details) ?? [];
  const [, page = ''] = /;S\.browser_fallback_url=([^;]+)/.exec(details) ?? [];
  return { target: `${scheme}:${place}`, page };
};

/**
 * Opens the app to which an address belongs. If the customer doesn't have it, the address of the replacement page is
 * returned.
 */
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
