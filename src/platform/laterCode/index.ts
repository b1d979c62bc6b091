/** Phones come with all of the code. */
export const isCodeAtHand = true;

/** Code that most starts do without. */
export const loadLater = <Module>(load: () => Promise<Module>) => load();
