import { isLoggedUserSelector } from '../auth/selectors';
import type { RootState } from '../rootState';

// Features that the remote config turns on. It may come late, when what they change is on show already.

export const shouldShowOrderBuilder = ({ settings }: RootState) =>
  Boolean(settings.remoteConfigValues.showOrderBuilder);

export const shouldShowLoyalty = ({ settings }: RootState) =>
  Boolean(settings.remoteConfigValues.showLoyalty);

export const shouldShowMemberGetMember = (state: RootState) =>
  Boolean(state.settings.remoteConfigValues.showMemberGetMember) && isLoggedUserSelector(state);

export const shouldShowRebranding = ({ settings }: RootState) =>
  Boolean(settings.remoteConfigValues.showRebranding);
