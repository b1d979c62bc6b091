/** Screens below others are hidden from screen readers; this keeps the keyboard out of them too. */
export const keepFocusOnShownScreen = () => {
  const follow = (records: readonly MutationRecord[]) => {
    for (const { target } of records) {
      if (target instanceof HTMLElement) target.inert = target.ariaHidden === 'true';
    }
  };
  const hidden = { subtree: true, attributeFilter: ['aria-hidden'] };
  new MutationObserver(follow).observe(document.body, hidden);
};
