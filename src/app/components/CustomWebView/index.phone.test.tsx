import { CustomWebView } from '@components/CustomWebView';
import { NavigationContext } from '@components/NavigationContext';
import type { WebPageProps } from '@platform/webPage';
import type { NavigationHandle } from '@state/nav/handle';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

let page: WebPageProps | undefined;
const mockHandle = { stop: jest.fn() };
jest.mock('@platform/webPage', () => ({
  WebPage: (props: WebPageProps) => {
    page = props;
    if (props.ref && typeof props.ref === 'object') props.ref.current = mockHandle;
    return null;
  },
}));

const onEnd = jest.fn();
const goBack = jest.fn();
const onChange = jest.fn();

const show = (props = {}) =>
  render(
    <NavigationContext value={{ goBack } as unknown as NavigationHandle}>
      <CustomWebView
        source={{ uri: 'https://bank.test' }}
        stopRedirectionCondition={url => url.startsWith('https://shop.test')}
        onNavigationStateEnded={onEnd}
        onNavigationStateChanged={onChange}
        {...props}
      />
    </NavigationContext>,
  );

beforeEach(() => {
  jest.clearAllMocks();
  page = undefined;
});

test('a flow ends once, at the first address that ends it', () => {
  show();
  page?.onNavigate('https://bank.test/pay', 'Banco');
  page?.onNavigate('https://shop.test/done?id=1', 'Listo');
  page?.onNavigate('https://shop.test/done?id=2', 'Listo');
  expect(onEnd.mock.calls).toEqual([['https://shop.test/done?id=1']]);
  expect(onChange.mock.calls).toEqual([
    ['https://bank.test/pay', 'Banco'],
    ['https://shop.test/done?id=2', 'Listo'],
  ]);
});

test('a page that fails to load can be tried again', () => {
  show();
  act(() => page?.onError());
  page = undefined;
  fireEvent.press(screen.getByRole('button'));
  expect(page).toBeDefined();
});

test('a page that the phone has ended closes its screen, since nobody knows whether it may be sent for again', () => {
  show();
  page?.onGone();
  expect(goBack).toHaveBeenCalledTimes(1);
});

test.each([
  ['not ready', { loading: true, keepLoading: true }, false, true],
  ['loading out of sight', { keepLoading: true }, true, true],
  ['on show', {}, true, false],
])('a page that is %s', (_, props, isMounted, hasLoader) => {
  show(props);
  expect(page !== undefined).toBe(isMounted);
  expect(screen.queryByRole('progressbar') !== null).toBe(hasLoader);
});
