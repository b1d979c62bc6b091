// It sets up what fetches pieces of later code. Without it they come only if another module has happened to need it.
import 'expo';
import { runSharedCode } from './sharedCode';

/** A browser downloads it piece by piece. */
export const isCodeAtHand = false;

/** Code that most starts do without. */
export const loadLater = async <Module>(load: () => Promise<Module>) => {
  await runSharedCode();
  return load();
};
