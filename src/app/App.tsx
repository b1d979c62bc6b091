import './setUp';
import './loadTranslations';
import { GestureRoot } from '@components/GestureRoot';
import { store } from '@state/store';
import { Provider } from 'react-redux';
import { Root } from './Root';

export const App = () => (
  <GestureRoot>
    <Provider store={store}>
      <Root />
    </Provider>
  </GestureRoot>
);
