import type { RouteName } from '@constants/routes';
import { InitialLoading } from '@screens/InitialLoading';
import { lazyScreen, type ScreenComponent } from './screen';

/** The screen of each route. Only the first is there from the start; the code of the others comes later. */
export const screens: Partial<Record<RouteName, ScreenComponent>> = {
  InitialLoading,
  Maintenance: lazyScreen(async () => (await import('@screens/Maintenance')).Maintenance),
};
