import { openReturnWindow, returnAddress } from '../returnWindow';
import type { SignInBrowser } from './types';

export const signInBrowser: SignInBrowser = {
  redirect: typeof window === 'undefined' ? '' : returnAddress('social'),
  open: openReturnWindow,
};
