import { CustomWebView } from '@components/CustomWebView';
import { NavigationContext } from '@components/NavigationContext';
import { navigationHandle } from '@state/nav/handle';

const never = () => false;

const navigation = navigationHandle(
  { key: 'page', name: 'OnlinePayment' },
  { isFocused: () => true, addListener: () => () => undefined },
);

export const height = 420;

export const examples = {
  'In a tab of its own': () => (
    <NavigationContext value={navigation}>
      <CustomWebView source={{ html: '<button>Pagar</button>' }} stopRedirectionCondition={never} />
    </NavigationContext>
  ),
  'Not ready': () => (
    <NavigationContext value={navigation}>
      <CustomWebView loading stopRedirectionCondition={never} />
    </NavigationContext>
  ),
};
