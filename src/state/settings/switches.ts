import { isLoggedUserSelector } from '../auth/selectors';
import type { RootState } from '../rootState';

// The features that the remote configuration can turn on. It may arrive when the screens that they change are already
// open.

export const shouldShowOrderBuilder = ({ settings }: RootState) =>
  Boolean(settings.remoteConfigValues.showOrderBuilder);

export const shouldShowLoyalty = ({ settings }: RootState) =>
  Boolean(settings.remoteConfigValues.showLoyalty);

export const shouldShowMemberGetMember = (state: RootState) =>
  Boolean(state.settings.remoteConfigValues.showMemberGetMember) && isLoggedUserSelector(state);

export const shouldShowRebranding = ({ settings }: RootState) =>
  Boolean(settings.remoteConfigValues.showRebranding);
