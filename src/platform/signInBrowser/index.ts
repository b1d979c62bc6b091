import { openAuthSessionAsync } from 'expo-web-browser';
import type { SignInBrowser } from './types';

const redirect = 'crustova://social';

const options = {
  showTitle: false,
  enableBarCollapsing: true,
  enableDefaultShareMenuItem: false,
  preferEphemeralSession: false,
};

export const signInBrowser: SignInBrowser = {
  redirect,
  open: async url => {
    const result = await openAuthSessionAsync(url, redirect, options);
    return result.type === 'success' ? result.url : null;
  },
};
