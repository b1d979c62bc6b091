// It sets up what fetches pieces of later code. Without it they come only if another module has happened to need it.
import 'expo';

/** Tests have no page. */
const isUnfinished = typeof document !== 'undefined' && document.readyState !== 'complete';

/**
 * What pieces of later code share comes in a script of its own, which the page runs after the first screen's. Until
 * then none of them would run.
 */
const sharedCode = new Promise<void>(resolve => {
  if (isUnfinished) document.addEventListener('DOMContentLoaded', () => resolve());
  else resolve();
});

/** Code that most starts do without. */
export const loadLater = async <Module>(load: () => Promise<Module>) => {
  await sharedCode;
  return load();
};
