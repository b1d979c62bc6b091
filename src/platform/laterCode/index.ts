/** Code that most starts do without. Phones have all of it at hand. */
export const loadLater = <Module>(load: () => Promise<Module>) => load();
