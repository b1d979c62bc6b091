const PHONE = { width: 390, height: 844 };

/** The maximum width of a window that counts as a phone's. */
const WIDEST_PHONE = 500;

/**
 * Whether another site shows this page in a frame. It could place buttons above the app's, and let customers press them
 * unknowingly. Only a frame of the app itself reveals its address.
 */
export const isFramedByOthers = (): boolean => {
  try {
    return window.top?.location.origin !== window.location.origin;
  } catch {
    return true;
  }
};

/**
 * Shows the app in a frame of a phone's size if the window is wide, so that everything that depends on the window's
 * size is right. Returns whether it did.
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
