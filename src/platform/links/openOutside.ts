import { links } from '.';

/** Opens a page or another app. If that is impossible, nothing happens. */
export const openOutside = (url: string) => {
  links.open(url).catch(() => undefined);
};
