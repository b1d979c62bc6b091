/*
 * Turns the route lists of the navigation tree into four nested navigators: the root stack holds
 * the main stack, that holds the bottom tabs, and those hold the top tabs of the orders. In the
 * three outer lists one name stands for the next navigator, and other names get their screen from
 * `componentOf`. The lists decide which routes exist and in what order.
 */
import { homeTabs, mainStack, orderTabs, rootStack } from '@constants/navigationTree';
import type { RouteName } from '@constants/routes';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createMaterialTopTabNavigator } from '@react-navigation/material-top-tabs';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { TabBar } from './components/TabBar';
import { modalStackConfig, stackConfig, tabNavConfig, topTabNavConfig } from './navigatorOptions';
import { childTabsNavigationOptions, optionsOf } from './options';
import { asRoute, type ScreenComponent } from './screen';
import { screens } from './screens';

/**
 * Navigators are made here and not during a render, where each would be a new component type and
 * remount all its screens.
 */
const Root = createStackNavigator();
const Main = createStackNavigator();
const Home = createBottomTabNavigator();
const Orders = createMaterialTopTabNavigator();

/** The component of each route. It is created only once, because a new one would reset its screen. */
const leaves = new Map<RouteName, ComponentType>();

/**
 * Wraps a screen on the first request and hands out the same wrapper afterwards. The casts hide a
 * missing entry from the compiler, so a route without its own navigator must be in `screens`.
 */
const componentOf = (name: RouteName): ComponentType => {
  const component =
    leaves.get(name) ?? asRoute(name, screens[name as keyof typeof screens] as ScreenComponent);
  leaves.set(name, component);
  return component;
};

/**
 * With `backBehavior` at "none", going back doesn't switch between these tabs but is left to the
 * navigators around them.
 */
const OrdersTabs = () => (
  <Orders.Navigator backBehavior="none" screenOptions={topTabNavConfig}>
    {orderTabs.routes.map(name => (
      <Orders.Screen
        key={name}
        name={name}
        component={componentOf(name)}
        options={({ route }) => ({ title: optionsOf(name, route).title })}
      />
    ))}
  </Orders.Navigator>
);

/**
 * Going back returns through the tabs visited before. The bar gets just the current tab's name,
 * since its presses navigate through the store.
 */
const HomeTabs = () => (
  <Home.Navigator
    backBehavior="history"
    tabBar={({ state }) => <TabBar current={state.routes[state.index]?.name} />}
    screenOptions={tabNavConfig}
  >
    {homeTabs.routes.map(name => (
      <Home.Screen key={name} name={name} component={name === 'Orders' ? OrdersTabs : componentOf(name)} />
    ))}
  </Home.Navigator>
);

const MainStack = () => (
  <Main.Navigator screenOptions={stackConfig}>
    {mainStack.routes.map(name => (
      <Main.Screen
        key={name}
        name={name}
        component={name === 'Home' ? HomeTabs : componentOf(name)}
        options={({ route }) =>
          name === 'Home' ? childTabsNavigationOptions(route) : optionsOf(name, route)
        }
      />
    ))}
  </Main.Navigator>
);

export const RootNavigator = () => (
  <Root.Navigator screenOptions={modalStackConfig}>
    {rootStack.routes.map(name => (
      <Root.Screen
        key={name}
        name={name}
        component={name === 'MainStack' ? MainStack : componentOf(name)}
        options={({ route }) => optionsOf(name, route)}
      />
    ))}
  </Root.Navigator>
);
