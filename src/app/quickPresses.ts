/** The second of two quick presses on a button may meet the text behind it, which browsers would select. */
export const keepQuickPressesFromSelecting = () => {
  let wasOnButton = false;
  const follow = (event: MouseEvent) => {
    if (event.detail > 1 && wasOnButton) event.preventDefault();
    else wasOnButton = event.target instanceof Element && event.target.closest('[tabindex="0"]') !== null;
  };
  document.addEventListener('mousedown', follow, { capture: true });
};
