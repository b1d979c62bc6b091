import { openReturnWindow, type ReturnWindow, returnAddress } from '../returnWindow';
import type { SignInBrowser } from './types';

let current: ReturnWindow | undefined;

export const signInBrowser: SignInBrowser = {
  redirect: typeof window === 'undefined' ? '' : returnAddress('social'),
  open: url => {
    current = openReturnWindow(url);
    return current.returned;
  },
  close: () => current?.close(),
};
