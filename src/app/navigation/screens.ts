import type { RouteName } from '@constants/routes';
import { InitialLoading } from '@screens/InitialLoading';
import { lazyScreen, type ScreenComponent } from './screen';

const ModalScreen = lazyScreen(async () => (await import('@screens/ModalScreen')).ModalScreen);

/** The screen of each route. Only the first is there from the start; the code of the others comes later. */
export const screens: Partial<Record<RouteName, ScreenComponent>> = {
  InitialLoading,
  Modal: ModalScreen,
  NestedModal: ModalScreen,
  Login: lazyScreen(async () => (await import('@screens/Auth/screens/Login')).Login),
  Maintenance: lazyScreen(async () => (await import('@screens/Maintenance')).Maintenance),
};
