import { dialogActions } from '@state/dialog/actions';
import { crustoPointsGuest } from '@state/loyalties/dialogs';
import { settingsActions } from '@state/settings/actions';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../test/store';
import { Ground } from './Ground';

test('screens are blurred under the invitation to the levels, and sharp again after it', () => {
  const store = createTestStore();
  const { remoteConfigValues } = store.getState().settings;
  store.dispatch(settingsActions.setRemoteConfigValues({ ...remoteConfigValues, showLoyalty: true }));
  render(
    <Provider store={store}>
      <Ground>
        <Text>Menú</Text>
      </Ground>
    </Provider>,
  );
  const blurred = { filter: 'blur(3px)' };

  act(() => store.dispatch(dialogActions.showDialog(crustoPointsGuest())));
  expect(screen.root).toHaveStyle(blurred);
  act(() => store.dispatch(dialogActions.closeDialog()));
  expect(screen.root).not.toHaveStyle(blurred);
});
