// This import installs the loader for separate scripts. Without it, loading them depends on another module that happens
// to import it.
import 'expo';
import { runSharedCode } from './sharedCode';

/** Whether all code is loaded with the app. Browsers download it in parts. */
export const isCodeAtHand = false;

/** Loads code that most starts of the app don't need. */
export const loadLater = async <Module>(load: () => Promise<Module>) => {
  await runSharedCode();
  return load();
};
