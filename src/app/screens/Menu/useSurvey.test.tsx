import { back, navigate } from '@state/nav/actions';
import { notificationReceived } from '@state/pushNotifications/received';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { useSurvey } from './useSurvey';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a survey opens for each message about it that is tapped, and for no other message or over a payment', () => {
  const app = startApp('Menu');
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={app}>{children}</Provider>;
  renderHook(useSurvey, { wrapper });
  const tap = (url: string) => {
    act(() => app.dispatch(notificationReceived({ url, userInteraction: true })));
    act(() => jest.advanceTimersByTime(1000));
  };
  tap('https://crustova.test/nps/7');
  expect(app.route()).toBe('Modal');
  act(() => app.dispatch(back()));
  tap('https://crustova.test/nps/7');
  expect(app.route()).toBe('Modal');
  act(() => app.dispatch(back()));
  tap('https://crustova.test/menu');
  expect(app.route()).toBe('Menu');
  act(() => app.dispatch(navigate({ routeName: 'OnlinePayment' })));
  tap('https://crustova.test/nps/7');
  expect(app.route()).toBe('OnlinePayment');
});
