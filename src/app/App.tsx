import './setUp';
import './loadTranslations';
import { store } from '@state/store';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { Provider } from 'react-redux';
import { Root } from './Root';

export const App = () => (
  <GestureHandlerRootView style={styles.fill}>
    <Provider store={store}>
      <Root />
    </Provider>
  </GestureHandlerRootView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
