const HIDDEN = '[aria-hidden="true"]';
const HEADING = 'h1, h2, h3, [role="heading"]';

/** What was pressed last on each screen that others cover now. */
const leftAt = new WeakMap<Element, HTMLElement>();

const shownHeading = () =>
  [...document.querySelectorAll<HTMLElement>(HEADING)].find(heading => !heading.closest(HIDDEN));

/** Readers go on from there, and say it. Nothing on the screen moves. */
const moveTo = (element: HTMLElement) => {
  if (element.matches(HEADING)) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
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

/**
 * Screens below others are hidden from screen readers; this keeps the keyboard out of them too. Both start a new screen
 * at its heading, and are back at what was pressed once it closes, or once it has been busy.
 */
export const keepFocusOnShownScreen = () => {
  let lastFocused: HTMLElement | undefined;
  let isHeadingAwaited = false;

  const follow = (element: HTMLElement) => {
    const isHidden = element.matches(HIDDEN);
    if (isHidden === element.inert) return;
    element.inert = isHidden;
    if (isHidden && lastFocused && element.contains(lastFocused)) leftAt.set(element, lastFocused);
    const control = leftAt.get(element);
    if (!control) return;
    if (!isHidden) moveTo(control);
    isHeadingAwaited = true;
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
    }
    // The code of a screen may come after the screen.
    const heading = isHeadingAwaited && isFocusLost() && shownHeading();
    if (heading) moveTo(heading);
    isHeadingAwaited &&= isFocusLost();
  };
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof HTMLElement) lastFocused = target;
  });
  const changes = { subtree: true, childList: true, attributeFilter: ['aria-hidden', 'disabled'] };
  new MutationObserver(followAll).observe(document.body, changes);
};
