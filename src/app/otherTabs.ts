import { sessionKeys } from '@services/directory/credentials';

/** Reloads this browser tab when the customer has signed in or out in another one. */
export const leaveWithOtherTabs = () => {
  window.addEventListener('storage', ({ key, newValue }) => {
    if (key !== null && newValue === null && sessionKeys.includes(key)) window.location.reload();
  });
};
