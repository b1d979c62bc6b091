import type { RouteName } from '@constants/routes';
import { focusedPath, type NavigatorState } from './navigators';

/** Returns the name of the innermost visible route: `Menu` and not `Home`, or `Modal` while a sheet is open. */
export const getCurrentRouteName = (state: NavigatorState | undefined): RouteName | null =>
  (state && focusedPath(state).at(-1)?.name) ?? null;
