import type { RouteName } from '@constants/routes';
import { focusedPath, type NavigatorState } from './navigators';

/** The name of the deepest route on show: `Menu` rather than `Home`, `Modal` while a sheet is open. */
export const getCurrentRouteName = (state: NavigatorState | undefined): RouteName | null =>
  (state && focusedPath(state).at(-1)?.name) ?? null;
