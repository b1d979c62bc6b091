import { CloseIconButton } from '@components/CloseIconButton';
import { Loader } from '@components/Loader';
import { ComingContext } from '@components/lazyComponent';
import { NavigationContext, useNavigationHandle } from '@components/NavigationContext';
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
import { StyleSheet, View } from 'react-native';
import { optionsOf } from './options';

export type ScreenComponent<Name extends RouteName = RouteName> = FunctionComponent<ScreenProps<Name>>;

const useScreenHandle = (): NavigationHandle<never> => {
  const route = useRoute();
  const navigation = useNavigation<FocusSource>();
  return useMemo(() => navigationHandle(route as NavRoute, navigation), [route, navigation]);
};

/** The placeholder for a sheet whose code is loading. The screen below remains visible, and a press returns to it. */
const ComingSheet = ({ onLeave }: { onLeave: () => void }) => (
  <Touchable aria-label={strings.CLOSE()} onPress={onLeave} style={StyleSheet.absoluteFill} />
);

/** The placeholder for a screen whose code is loading. If the screen has no header, it has a close button. */
const ComingScreen = ({ name }: { name: RouteName }) => {
  const { goBack } = useNavigationHandle();
  const canGoBack = useNavigation().canGoBack();
  const hasHeader = optionsOf(name, useRoute()).headerShown !== false;
  return (
    <>
      <Loader pizzaBox />
      {canGoBack && !hasHeader && (
        <View style={styles.corner}>
          <CloseIconButton labelVisible={false} onClose={goBack} />
        </View>
      )}
    </>
  );
};

/** Wraps a screen as a route's component, and passes it the app's own navigation functions. */
export const asRoute = (name: RouteName, Screen: ScreenComponent) => {
  const isSheet = rootStack.routes.includes(name);
  return () => {
    const navigation = useScreenHandle();
    return (
      <NavigationContext.Provider value={navigation}>
        <ScreenBoundary onGoBack={navigation.goBack}>
          <ComingContext.Provider
            value={isSheet ? <ComingSheet onLeave={navigation.goBack} /> : <ComingScreen name={name} />}
          >
            <Screen navigation={navigation} />
          </ComingContext.Provider>
        </ScreenBoundary>
      </NavigationContext.Provider>
    );
  };
};

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 12, right: 0 } });
