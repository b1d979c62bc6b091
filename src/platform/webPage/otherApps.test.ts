import { links } from '../links';
import { isOfPages, openApp } from './otherApps';

const intent = (details: string) => `intent://pay?id=1#Intent;${details};end`;
const bank = 'scheme=bankapp;package=example.bank';
const instead = (page: string) => `S.browser_fallback_url=${encodeURIComponent(page)}`;

test.each([
  ['bankapp://pay?id=1', 'bankapp://pay?id=1', undefined],
  [intent(bank), 'bankapp://pay?id=1', undefined],
  [
    intent(`${bank};${instead('https://bank.test/?a=1;b')}`),
    'bankapp://pay?id=1',
    'https://bank.test/?a=1;b',
  ],
  [intent(`${bank};${instead('javascript:pay()')}`), 'bankapp://pay?id=1', undefined],
  [intent('scheme=file'), undefined, undefined],
  ['content://photos/1', undefined, undefined],
])('%s is for the app at %s; without it, %s loads', async (address, target, page) => {
  const open = jest.spyOn(links, 'open').mockReset().mockRejectedValue(new Error('No app takes it'));
  expect(isOfPages(address)).toBe(false);
  expect(await openApp(address)).toBe(page);
  expect(open.mock.calls).toEqual(target ? [[target]] : []);
});

test.each(['https://bank.test', 'about:srcdoc', 'blob:https://bank.test/1', 'data:text/html,1'])(
  '%s loads in the page',
  address => expect(isOfPages(address)).toBe(true),
);
