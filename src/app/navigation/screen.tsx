import { NavigationContext } from '@components/NavigationContext';
import type { RouteName } from '@constants/routes';
import { useNavigation, useRoute } from '@react-navigation/native';
import {
  type FocusSource,
  type NavigationHandle,
  navigationHandle,
  type ScreenProps,
} from '@state/nav/handle';
import type { NavRoute } from '@state/nav/navigators';
import { type ComponentType, Suspense, useMemo } from 'react';

export type ScreenComponent<Name extends RouteName = RouteName> = ComponentType<ScreenProps<Name>>;

const useScreenHandle = (): NavigationHandle<never> => {
  const route = useRoute();
  const navigation = useNavigation<FocusSource>();
  return useMemo(() => navigationHandle(route as NavRoute, navigation), [route, navigation]);
};

/** Makes a screen a route's component, with the app's own navigation handle in place of the library's. */
export const asRoute = (Screen: ScreenComponent) => () => {
  const navigation = useScreenHandle();
  return (
    <NavigationContext.Provider value={navigation}>
      <Suspense fallback={null}>
        <Screen navigation={navigation} />
      </Suspense>
    </NavigationContext.Provider>
  );
};
