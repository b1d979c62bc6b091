import { loyaltyService } from '@services/loyalty';
import { authFetches } from '@state/auth/slice';
import { settingsActions } from '@state/settings/actions';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../test/app';
import { answerFromBackend } from '../../test/backend';
import { sampleUser } from '../../test/samples';
import { CustomerLoads } from './CustomerLoads';

answerFromBackend();

test('a guest who becomes a customer, and stays the same person, has other levels', () => {
  const load = jest.spyOn(loyaltyService, 'getLoyaltyLevels');
  const app = startApp('Menu');
  const { remoteConfigValues } = app.getState().settings;
  app.dispatch(settingsActions.setRemoteConfigValues({ ...remoteConfigValues, showLoyalty: true }));
  const become = (externalId: string) =>
    app.dispatch(authFetches.USER_INFO.success(sampleUser({ externalId })));
  become('guest-501');
  render(
    <Provider store={app}>
      <CustomerLoads />
    </Provider>,
  );
  act(() => {
    become('u-501');
  });
  expect(load.mock.calls).toEqual([['guest-501'], ['u-501']]);
});
