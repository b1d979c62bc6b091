import type { BackButton } from './types';

/** Dialogs hear the button as the key that closes them. While they fade in, they have no role yet and hear nothing. */
const closeDialog = () => {
  const isOpen = document.querySelector('[aria-modal="true"]') !== null;
  if (isOpen) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
  return isOpen;
};

/** So many entries are kept for quick presses: the browser goes back before the app hears of them. */
const SPARE = 3;

const positionIn = (state: unknown) => (typeof state === 'number' ? state : 0);

/** How many entries of the app's own lie below the present one in the browser's history. */
let position = positionIn(globalThis.history?.state);

const addEntry = () => {
  position += 1;
  history.pushState(position, '');
};

/** The browser's back button. It needs entries in its history to go back to, or it would leave the app. */
export const backButton: BackButton = {
  subscribe: onBack => {
    const onPop = ({ state }: PopStateEvent) => {
      const isForward = positionIn(state) > position;
      position = positionIn(state);
      if (isForward) return;
      // Browsers skip entries that are added without a press on the page, so the one just left is returned to.
      if (closeDialog() || onBack()) history.forward();
      else history.go(-position - 1);
    };
    window.addEventListener('popstate', onPop);
    return () => window.removeEventListener('popstate', onPop);
  },
  opened: () => {
    if (position < SPARE) addEntry();
  },
  pageClosed: addEntry,
};
