import { lazyComponent } from '@components/lazyComponent';
import type { RouteName } from '@constants/routes';
import { InitialLoading } from '@screens/InitialLoading';
import type { ScreenComponent } from './screen';

const later = () => import('./laterScreens');

const ModalScreen = lazyComponent(async () => (await later()).ModalScreen);

/** The screen of each route. Only the first is there from the start; the code of the others comes later. */
export const screens: { [Name in RouteName]?: ScreenComponent<Name> } = {
  InitialLoading,
  Modal: ModalScreen,
  NestedModal: ModalScreen,
  Login: lazyComponent(async () => (await later()).Login),
  SocialLogin: lazyComponent(async () => (await later()).SocialLogin),
  Profile: lazyComponent(async () => (await later()).Profile),
  Maintenance: lazyComponent(async () => (await later()).Maintenance),
};
