/** Prevents a double press from selecting the text behind a button that has gone. */
export const keepQuickPressesFromSelecting = () => {
  let wasOnButton = false;
  const follow = (event: MouseEvent) => {
    if (event.detail > 1 && wasOnButton) event.preventDefault();
    else wasOnButton = event.target instanceof Element && event.target.closest('[tabindex="0"]') !== null;
  };
  document.addEventListener('mousedown', follow, { capture: true });
};
