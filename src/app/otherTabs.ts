import { customerKeys, sessionKeys } from '@services/directory/credentials';

/** Reloads this browser tab when the customer has signed in or out in another one. */
export const leaveWithOtherTabs = () => {
  window.addEventListener('storage', ({ key, oldValue, newValue }) => {
    if (key === null) return;
    // A renewed token only replaces another one. A new guest has only ordered, and may be choosing more in this tab.
    const hasSignedIn = oldValue === null && customerKeys.includes(key);
    const hasSignedOut = newValue === null && sessionKeys.includes(key);
    if (hasSignedIn || hasSignedOut) window.location.reload();
  });
};
