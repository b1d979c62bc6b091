/** A browser shows the app's own first screen from the start. */
export const splash = { keep: () => undefined, hide: () => undefined };
