import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { configureStore } from '@reduxjs/toolkit';
import { AppRegistry, Text } from 'react-native';
import { Provider } from 'react-redux';

const Stack = createStackNavigator();
const Tabs = createBottomTabNavigator();
const store = configureStore({ reducer: () => 0 });
const Page = () => <Text>Menú</Text>;

const Home = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Menú" component={Page} />
    <Tabs.Screen name="Pedidos" component={Page} />
  </Tabs.Navigator>
);

/** An empty app with only the libraries that the real one uses. The real app's speed is compared with it. */
const Shell = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home" component={Home} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

AppRegistry.registerComponent('crustova', () => Shell);
AppRegistry.runApplication('crustova', { rootTag: document.getElementById('root') });
