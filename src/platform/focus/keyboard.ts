const HIDDEN = '[aria-hidden="true"]';
const HEADING = 'h1, h2, h3, [role="heading"]';
const CONTROL = 'input, button, [tabindex="0"]';

/** Where each screen that others cover is gone on with: at what was pressed last, or at what it has led to since. */
const leftAt = new WeakMap<Element, HTMLElement>();

const shownHeading = () =>
  [...document.querySelectorAll<HTMLElement>(HEADING)].find(heading => !heading.closest(HIDDEN));

/** Readers go on from there, and say it. Nothing on the screen moves. */
const moveTo = (element: HTMLElement) => {
  if (!element.matches(CONTROL)) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
};

/** Goes on at the view's first heading or control, or at the view itself where it has none. */
export const moveFocusTo = (view: HTMLElement) => {
  const start = view.matches(CONTROL)
    ? view
    : (view.querySelector<HTMLElement>(`${HEADING}, ${CONTROL}`) ?? view);
  const covered = start.closest('[inert]');
  if (covered) leftAt.set(covered, start);
  else moveTo(start);
};

/** The next row's control, where a row has gone with the one that was pressed. */
const controlAfter = ({ removedNodes, nextSibling }: MutationRecord, pressed: HTMLElement) =>
  nextSibling instanceof HTMLElement &&
  [...removedNodes].some(node => node !== pressed && node.contains(pressed)) &&
  nextSibling.querySelector<HTMLElement>('button:enabled:not([tabindex="-1"])');

const isFocusLost = () => {
  const { body, activeElement } = document;
  return activeElement === body || Boolean(activeElement?.closest(HIDDEN));
};

/** A screen, or a dialog, that has gone for good took its heading along. */
const hasLostHeading = ({ removedNodes }: MutationRecord) =>
  [...removedNodes].some(node => node instanceof HTMLElement && node.querySelector(HEADING));

/**
 * Screens below others are hidden from screen readers; this keeps the keyboard out of them too. Both start a new screen
 * at its heading, and are back at what was pressed once it closes, or once it has been busy.
 */
export const keepFocusOnShownScreen = () => {
  let lastFocused: HTMLElement | undefined;
  /** The screen that shows has just come, or come back: to what was pressed on it, if anything was. */
  let isStartAwaited = false;
  let pressedBefore: HTMLElement | undefined;

  const follow = (element: HTMLElement) => {
    const isHidden = element.matches(HIDDEN);
    if (isHidden === element.inert) return;
    element.inert = isHidden;
    if (isHidden && lastFocused && element.contains(lastFocused)) leftAt.set(element, lastFocused);
    const control = leftAt.get(element);
    if (!control) return;
    if (!isHidden) pressedBefore = control;
    isStartAwaited = true;
  };

  const startScreen = () => {
    // What a full screen has covered is drawn again a moment after it counts as shown.
    if (pressedBefore?.isConnected && !pressedBefore.closest(HIDDEN)) {
      if (!pressedBefore.checkVisibility()) return;
      moveTo(pressedBefore);
    }
    // The code of a screen may come after the screen.
    const heading = isFocusLost() && shownHeading();
    if (heading) moveTo(heading);
  };

  const followAll = (records: readonly MutationRecord[]) => {
    for (const record of records) {
      const { type, target, addedNodes } = record;
      const next = lastFocused && isFocusLost() && controlAfter(record, lastFocused);
      if (next) moveTo(next);
      // What is new may be hidden from the start.
      const changed = type === 'attributes' ? [target] : [...addedNodes];
      for (const element of changed.filter(node => node instanceof HTMLElement)) {
        follow(element);
        if (type === 'childList') element.querySelectorAll<HTMLElement>(HIDDEN).forEach(follow);
        if (element === lastFocused && element.matches('button:enabled') && isFocusLost()) moveTo(element);
      }
      isStartAwaited ||= hasLostHeading(record);
    }
    if (isStartAwaited && isFocusLost()) startScreen();
    isStartAwaited &&= isFocusLost();
    if (!isStartAwaited) pressedBefore = undefined;
  };
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof HTMLElement) lastFocused = target;
  });
  const changes = { subtree: true, childList: true, attributeFilter: ['aria-hidden', 'disabled'] };
  new MutationObserver(followAll).observe(document.body, changes);
};
