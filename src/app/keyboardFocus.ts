const HIDDEN = '[aria-hidden="true"]';

const follow = (element: HTMLElement) => {
  element.inert = element.matches(HIDDEN);
};

/** Screens below others are hidden from screen readers; this keeps the keyboard out of them too. */
export const keepFocusOnShownScreen = () => {
  const followAll = (records: readonly MutationRecord[]) => {
    for (const { type, target, addedNodes } of records) {
      // What is new may be hidden from the start.
      const changed = type === 'attributes' ? [target] : [...addedNodes];
      for (const element of changed.filter(node => node instanceof HTMLElement)) {
        follow(element);
        if (type === 'childList') element.querySelectorAll<HTMLElement>(HIDDEN).forEach(follow);
      }
    }
  };
  const changes = { subtree: true, childList: true, attributeFilter: ['aria-hidden'] };
  new MutationObserver(followAll).observe(document.body, changes);
};
