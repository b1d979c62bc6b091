import { CustomText } from '@components/CustomText';
import { CustomWebView } from '@components/CustomWebView';
import { useState } from 'react';

const tell = (url: string) => `parent.postMessage({ type: 'navigation', url: '${url}', title: 'Pago' }, '*')`;
const page = `<button onclick="${tell('https://pay.test/step')}">Paso</button>
  <button onclick="${tell('https://shop.test/paid?id=1')}">Pagar</button>`;

const Payment = () => {
  const [end, setEnd] = useState('');
  if (end) return <CustomText>Terminado: {end}</CustomText>;
  return (
    <CustomWebView
      source={{ html: page }}
      stopRedirectionCondition={url => url.startsWith('https://shop.test')}
      onNavigationStateEnded={setEnd}
    />
  );
};

const never = () => false;
const nothing = () => undefined;

export const height = 420;

export const examples = {
  'Until its end address': Payment,
  'A page that can’t be had': () => (
    <CustomWebView
      source={{ uri: 'http://localhost:9/' }}
      stopRedirectionCondition={never}
      onNavigationStateEnded={nothing}
    />
  ),
  'Not ready': () => (
    <CustomWebView loading stopRedirectionCondition={never} onNavigationStateEnded={nothing} />
  ),
};
