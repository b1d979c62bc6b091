import { Loader } from '@components/Loader';
import { ComingContext } from '@components/lazyComponent';
import { NavigationContext } from '@components/NavigationContext';
import { ScreenBoundary } from '@components/ScreenBoundary';
import { Touchable } from '@components/Touchable';
import { rootStack } from '@constants/navigationTree';
import type { RouteName } from '@constants/routes';
import { useNavigation, useRoute } from '@react-navigation/native';
import {
  type FocusSource,
  type NavigationHandle,
  navigationHandle,
  type ScreenProps,
} from '@state/nav/handle';
import type { NavRoute } from '@state/nav/navigators';
import { strings } from '@translations/accessibility';
import { type FunctionComponent, useMemo } from 'react';
import { StyleSheet } from 'react-native';

export type ScreenComponent<Name extends RouteName = RouteName> = FunctionComponent<ScreenProps<Name>>;

const useScreenHandle = (): NavigationHandle<never> => {
  const route = useRoute();
  const navigation = useNavigation<FocusSource>();
  return useMemo(() => navigationHandle(route as NavRoute, navigation), [route, navigation]);
};

/** What a sheet lies over goes on showing while its code is on its way. A press leads back there. */
const ComingSheet = ({ onLeave }: { onLeave: () => void }) => (
  <Touchable aria-label={strings.CLOSE()} onPress={onLeave} style={StyleSheet.absoluteFill} />
);

/** Makes a screen a route's component, with the app's own navigation handle in place of the library's. */
export const asRoute = (name: RouteName, Screen: ScreenComponent) => {
  const isSheet = rootStack.routes.includes(name);
  return () => {
    const navigation = useScreenHandle();
    return (
      <NavigationContext.Provider value={navigation}>
        <ScreenBoundary onGoBack={navigation.goBack}>
          <ComingContext.Provider
            value={isSheet ? <ComingSheet onLeave={navigation.goBack} /> : <Loader pizzaBox />}
          >
            <Screen navigation={navigation} />
          </ComingContext.Provider>
        </ScreenBoundary>
      </NavigationContext.Provider>
    );
  };
};
