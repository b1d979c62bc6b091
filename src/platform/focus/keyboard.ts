const HIDDEN = '[aria-hidden="true"]';
const HEADING = 'h1, h2, h3, [role="heading"]';
/** A spinner can have the focus, too, but soon makes way for what it announces. */
const CONTROL = 'input, button, [tabindex="0"]:not([role="progressbar"])';

/**
 * The element at which each hidden part of the page, such as a covered screen, continues when it is shown again. It is
 * the last one that had the focus, or a later result of pressing it.
 */
const leftAt = new WeakMap<Element, HTMLElement>();

const shownHeading = () =>
  [...document.querySelectorAll<HTMLElement>(HEADING)].find(heading => !heading.closest(HIDDEN));

/** Moves the focus to an element, so that screen readers read it. The page doesn't scroll. */
const moveTo = (element: HTMLElement) => {
  if (!element.matches(CONTROL)) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
};

/**
 * Moves the focus to the view's first heading or control, or to the view itself if it has neither. If the view is
 * hidden, this happens when it is shown again.
 */
export const moveFocusTo = (view: HTMLElement) => {
  const start = view.matches(CONTROL)
    ? view
    : (view.querySelector<HTMLElement>(`${HEADING}, ${CONTROL}`) ?? view);
  const covered = start.closest('[inert]');
  if (covered) leftAt.set(covered, start);
  else moveTo(start);
};

/** Returns the next row's control if the pressed one has been removed together with its row. */
const controlAfter = ({ removedNodes, nextSibling }: MutationRecord, pressed: HTMLElement) =>
  nextSibling instanceof HTMLElement &&
  [...removedNodes].some(node => node !== pressed && node.contains(pressed)) &&
  nextSibling.querySelector<HTMLElement>('button:enabled:not([tabindex="-1"])');

/** Returns the field beside the pressed button if that has been removed, as happens when it has cleared the field. */
const fieldBeside = ({ target, removedNodes }: MutationRecord, pressed: HTMLElement) =>
  target instanceof HTMLElement &&
  [...removedNodes].includes(pressed) &&
  target.querySelector<HTMLElement>(':scope > input');

const isFocusLost = () => {
  const { body, activeElement } = document;
  return activeElement === body || Boolean(activeElement?.closest(HIDDEN));
};

/** Whether a removed element contained a heading, as screens and dialogs do. */
const hasLostHeading = ({ removedNodes }: MutationRecord) =>
  [...removedNodes].some(node => node instanceof HTMLElement && node.querySelector(HEADING));

/**
 * Keeps the focus on the screen that is shown. The navigation hides covered screens from screen readers, and this hides
 * them from the keyboard as well. A new screen starts at its heading. When it closes, or when a busy button is enabled
 * again, the focus returns to what was pressed.
 */
export const keepFocusOnShownScreen = () => {
  let lastFocused: HTMLElement | undefined;
  /** Whether a key has led there. After a touch, a field with the focus would open the phone's keyboard. */
  let isByKey = false;
  /** Whether a screen has just appeared or returned, and still needs the focus. */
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
    // A screen that was completely covered becomes visible a moment after it is no longer hidden.
    if (pressedBefore?.isConnected && !pressedBefore.closest(HIDDEN)) {
      if (pressedBefore.getClientRects().length === 0) return;
      moveTo(pressedBefore);
    }
    // The heading may be missing at first, because a screen's code can load later than the screen.
    const heading = isFocusLost() && shownHeading();
    if (heading) moveTo(heading);
  };

  const followAll = (records: readonly MutationRecord[]) => {
    for (const record of records) {
      const { type, target, addedNodes } = record;
      const next =
        lastFocused &&
        isFocusLost() &&
        (controlAfter(record, lastFocused) || (isByKey && fieldBeside(record, lastFocused)));
      if (next) moveTo(next);
      // New elements may be hidden from the start.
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
    if (!(target instanceof HTMLElement)) return;
    lastFocused = target;
    isByKey = target.matches(':focus-visible');
  });
  const changes = { subtree: true, childList: true, attributeFilter: ['aria-hidden', 'disabled'] };
  new MutationObserver(followAll).observe(document.body, changes);
};
