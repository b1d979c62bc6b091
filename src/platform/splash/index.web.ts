/** Browsers need no such picture, because the page shows the app's first screen from the start. */
export const splash = { keep: () => undefined, hide: () => undefined };
