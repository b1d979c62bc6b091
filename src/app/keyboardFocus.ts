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

/**
 * Screens below others are hidden from screen readers; this keeps the keyboard out of them too. Both start a new screen
 * at its heading, and are back at what was pressed once it closes.
 */
export const keepFocusOnShownScreen = () => {
  let lastFocused: HTMLElement | undefined;
  let isHeadingAwaited = false;

  const follow = (element: HTMLElement) => {
    const isHidden = element.matches(HIDDEN);
    if (isHidden === element.inert) return;
    element.inert = isHidden;
    if (!isHidden) {
      const control = leftAt.get(element);
      if (control) moveTo(control);
    } else if (lastFocused && element.contains(lastFocused)) {
      leftAt.set(element, lastFocused);
      isHeadingAwaited = true;
    }
  };

  const followAll = (records: readonly MutationRecord[]) => {
    for (const { type, target, addedNodes } of records) {
      // What is new may be hidden from the start.
      const changed = type === 'attributes' ? [target] : [...addedNodes];
      for (const element of changed.filter(node => node instanceof HTMLElement)) {
        follow(element);
        if (type === 'childList') element.querySelectorAll<HTMLElement>(HIDDEN).forEach(follow);
      }
    }
    if (!isHeadingAwaited) return;
    const { body, activeElement } = document;
    const isLost = activeElement === body || activeElement?.closest(HIDDEN);
    // The code of a screen may come after the screen.
    const heading = isLost ? shownHeading() : undefined;
    if (heading) moveTo(heading);
    isHeadingAwaited = Boolean(isLost && !heading);
  };
  document.addEventListener('focusin', ({ target }) => {
    if (target instanceof HTMLElement) lastFocused = target;
  });
  const changes = { subtree: true, childList: true, attributeFilter: ['aria-hidden'] };
  new MutationObserver(followAll).observe(document.body, changes);
};
