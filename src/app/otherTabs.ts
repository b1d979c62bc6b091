import { sessionKeys } from '@services/directory/credentials';

/**
 * Whoever signs out in one tab of the browser has left the others, too, and who signs in there is now somebody else. A
 * tab that still shows them loads the app anew.
 */
export const leaveWithOtherTabs = () => {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key !== null && newValue === null && sessionKeys.includes(key)) window.location.reload();
  });
};
