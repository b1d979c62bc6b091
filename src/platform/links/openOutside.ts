import { links } from '.';

/** Opens a page or another app; where that can't be, nothing happens. */
export const openOutside = (url: string) => {
  links.open(url).catch(() => undefined);
};
