import { handReturnOver, isReturnWindow } from '@platform/returnWindow';
import { ownTexts } from '@translations/tables';

const strings = ownTexts({ goOn: 'Volver a Crustova' }, { goOn: 'Voltar à Crustova' });

/**
 * Passes the answer of an outside page on to the app, if this window has returned from one, and closes it. A browser
 * that doesn't allow that shows a link to the app. Returns whether this is such a window, which never starts the app.
 */
export const endReturn = (): boolean => {
  if (!isReturnWindow()) return false;
  if (!handReturnOver()) {
    const link = Object.assign(document.createElement('a'), { href: '/', textContent: strings.GO_ON() });
    Object.assign(document.body.style, { display: 'grid', placeItems: 'center', height: '100vh' });
    link.style.font = '20px sans-serif';
    document.body.replaceChildren(link);
  }
  return true;
};
