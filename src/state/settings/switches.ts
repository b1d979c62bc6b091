import { appStore } from '../appStore';
import { isLoggedUserSelector } from '../auth/selectors';

/**
 * Features that the remote config turns on. Each reads the store when it is called: a view that asks while it
 * draws itself shows a changed value the next time it does.
 */
const values = () => appStore.getState().settings.remoteConfigValues;

export const shouldShowOrderBuilder = () => Boolean(values()?.showOrderBuilder);

export const shouldShowLoyalty = () => Boolean(values()?.showLoyalty);

export const shouldShowMemberGetMember = () =>
  Boolean(values()?.showMemberGetMember) && isLoggedUserSelector(appStore.getState());

export const shouldShowRebranding = () => Boolean(values()?.showRebranding);
