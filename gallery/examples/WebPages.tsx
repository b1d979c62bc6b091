import { CustomWebView } from '@components/CustomWebView';

const never = () => false;

export const height = 420;

export const examples = {
  'In a tab of its own': () => (
    <CustomWebView source={{ html: '<button>Pagar</button>' }} stopRedirectionCondition={never} />
  ),
  'Not ready': () => <CustomWebView loading stopRedirectionCondition={never} />,
};
