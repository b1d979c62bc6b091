const PHONE = { width: 390, height: 844 };

/** Windows wider than this are no phone's. */
const WIDEST_PHONE = 500;

/**
 * Whether a page other than the app's own shows this one in a frame. Such a page could lay buttons over the app's and let
 * its customer press them unseen. Where it comes from can be read of the app's own alone.
 */
export const isFramedByOthers = (): boolean => {
  try {
    return window.top?.location.origin !== window.location.origin;
  } catch {
    return true;
  }
};

/**
 * On a wide window the page shows itself in a frame of a phone's size, so that all that reads the window's
 * size is right there. Tells whether it did.
 */
export const showInPhoneFrame = (): boolean => {
  const isFramed = window.self !== window.top;
  if (isFramed || window.innerWidth <= WIDEST_PHONE) return false;
  const frame = document.createElement('iframe');
  frame.src = window.location.href;
  frame.title = document.title;
  Object.assign(frame.style, {
    width: `${PHONE.width}px`,
    height: `${PHONE.height}px`,
    maxHeight: '96vh',
    border: '10px solid #333333',
    borderRadius: '36px',
    background: 'white',
  });
  Object.assign(document.body.style, {
    display: 'grid',
    placeItems: 'center',
    height: '100vh',
    background: '#eaefea',
  });
  document.body.replaceChildren(frame);
  return true;
};
