/** Whether all code is loaded with the app, as on phones. */
export const isCodeAtHand = true;

/** Loads code that most starts of the app don't need. */
export const loadLater = <Module>(load: () => Promise<Module>) => load();
