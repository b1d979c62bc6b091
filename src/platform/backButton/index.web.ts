import type { BackButton } from './types';

/** Closes the open dialog by sending the Escape key. While a dialog fades in, it has no role yet and isn't found. */
const closeDialog = () => {
  const isOpen = document.querySelector('[aria-modal="true"]') !== null;
  if (isOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return isOpen;
};

/**
 * The number of spare history entries. Quick presses need them, because the browser goes back before the app is
 * notified.
 */
const SPARE = 3;

const positionIn = (state: unknown) => (typeof state === 'number' ? state : 0);

/** The number of the app's own entries before the current one in the browser's history. */
let position = positionIn(globalThis.history?.state);

const addEntry = () => {
  position += 1;
  history.pushState(position, '');
};

/**
 * The browser's back button. The app adds entries to the browser's history, because the button would leave the page
 * otherwise.
 */
export const backButton: BackButton = {
  subscribe: onBack => {
    const onPop = ({ state }: PopStateEvent) => {
      const isForward = positionIn(state) > position;
      position = positionIn(state);
      if (isForward) return;
      // Browsers skip entries that were added without a press on the page, so the app returns to the entry just left.
      if (closeDialog() || onBack()) history.forward();
      else history.go(-position - 1);
    };
    window.addEventListener('popstate', onPop);
    return () => window.removeEventListener('popstate', onPop);
  },
  opened: () => {
    if (position < SPARE) addEntry();
  },
};
