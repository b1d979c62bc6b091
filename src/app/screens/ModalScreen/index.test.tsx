import '../../loadTranslations';
import { NavigationContext } from '@components/NavigationContext';
import { WINDOW_HEIGHT } from '@constants/device';
import { ModalScreen } from '@screens/ModalScreen';
import { provideStore } from '@state/appStore';
import { completeTransition, navigate } from '@state/nav/actions';
import { navigationHandle } from '@state/nav/handle';
import { focusedRoute } from '@state/nav/navigators';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../test/store';

const focus = { isFocused: () => true, addListener: () => () => undefined };

const open = (wrapperModalProps: object) => {
  const store = createTestStore();
  provideStore(store);
  const shown = () => focusedRoute(store.getState().nav);
  store.dispatch(
    navigate({ routeName: 'Modal', params: { content: <Text>Ingredientes</Text>, wrapperModalProps } }),
  );
  store.dispatch(completeTransition());
  const navigation = navigationHandle(shown(), focus);
  render(
    <Provider store={store}>
      <NavigationContext value={navigation}>
        <ModalScreen navigation={navigation} />
      </NavigationContext>
    </Provider>,
  );
  return shown;
};

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('a sheet shows what it was given, and its way out closes it', () => {
  const shown = open({ title: 'Tu pizza', shouldShowClose: true });
  expect(screen.getByText('Ingredientes')).toBeTruthy();
  expect(screen.getByRole('heading', { name: 'Tu pizza' })).toBeTruthy();
  press('Cerrar');
  expect(shown().name).toBe('MainStack');
});

test('a sheet without a header can be closed as well', () => {
  const shown = open({ shouldShowHeader: false, shouldShowClose: true });
  press('Cerrar');
  expect(shown().name).toBe('MainStack');
});

test('whoever opened it can take over both ways out, and they still work in what follows', () => {
  const onGoBack = jest.fn();
  const onClose = jest.fn();
  const shown = open({ shouldShowClose: true, shouldShowGoBack: true, onGoBack, onClose });
  press('Volver');
  press('Cerrar');
  expect([onGoBack.mock.calls.length, onClose.mock.calls.length]).toEqual([2, 0]);
  expect(shown().name).toBe('Modal');
});

test('a swipe may start above the content, as high as that has become', () => {
  jest.useFakeTimers();
  const shown = open({});
  const content = screen.UNSAFE_getAllByType(View).find(view => view.props.onLayout);
  if (!content) throw new Error('The content tells nothing of its size');
  const grow = (height: number) =>
    fireEvent(content, 'layout', { nativeEvent: { layout: { y: 70, height } } });
  grow(300);
  act(() => jest.advanceTimersByTime(300));
  grow(500);
  act(() => jest.advanceTimersByTime(700));
  expect(shown().params?.gestureResponseDistance).toBe(WINDOW_HEIGHT - 500);
  jest.useRealTimers();
});
