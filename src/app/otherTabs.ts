import { sessionKeys } from '@services/directory/credentials';

/** Reloads this browser tab when the customer has signed in or out in another one. */
export const leaveWithOtherTabs = () => {
  window.addEventListener('storage', ({ key, oldValue, newValue }) => {
    // A renewed token only replaces another one.
    const isOtherSession = oldValue === null || newValue === null;
    if (key !== null && isOtherSession && sessionKeys.includes(key)) window.location.reload();
  });
};
