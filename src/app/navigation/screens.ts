import { lazyComponent } from '@components/lazyComponent';
import type { RouteName } from '@constants/routes';
import { InitialLoading } from '@screens/InitialLoading';
import type { ScreenComponent } from './screen';

const ModalScreen = lazyComponent(async () => (await import('@screens/ModalScreen')).ModalScreen);

/** The screen of each route. Only the first is there from the start; the code of the others comes later. */
export const screens: Partial<Record<RouteName, ScreenComponent>> = {
  InitialLoading,
  Modal: ModalScreen,
  NestedModal: ModalScreen,
  Login: lazyComponent(async () => (await import('@screens/Auth/screens/Login')).Login),
  SocialLogin: lazyComponent(async () => (await import('@screens/Auth/screens/SocialLogin')).SocialLogin),
  Maintenance: lazyComponent(async () => (await import('@screens/Maintenance')).Maintenance),
};
