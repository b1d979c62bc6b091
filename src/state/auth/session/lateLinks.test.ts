import { openCheckouts, pass } from '../../../../test/checkout';

const atTheCheckout = openCheckouts('cl');

afterEach(async () => {
  await pass(60);
  jest.useRealTimers();
});

test.each([
  ['a store', '/menu?store_id=8', /stores\/8$/],
  ['a store that doesn’t exist', '/menu?store_id=9999', /stores\/9999$/],
  ['the quick order', '/quickorder', /orders\/\d+$/],
])(
  'a link to %s, which loads until an order is confirmed, leaves its countdown open',
  async (_, link, path) => {
    const checkout = await atTheCheckout('cash');
    const calls = jest.mocked(globalThis.fetch);
    const answer = calls.getMockImplementation() as typeof fetch;
    let arrive = () => {};
    const arrival = new Promise<void>(resolve => {
      arrive = resolve;
    });
    let isHeld = false;
    calls.mockImplementation(async (url, request) => {
      if (path.test(String(url))) {
        isHeld = true;
        await arrival;
      }
      return answer(url, request);
    });
    checkout.use(({ authActions, navigate }, { dispatch }) => {
      dispatch(authActions.setAppReady());
      dispatch(navigate({ routeName: 'Cart' }));
      dispatch(authActions.followLink(`https://crustova.test${link}`));
    });
    await checkout.confirm(2);
    expect([isHeld, checkout.dialog()]).toEqual([true, 'creatingOrder']);
    arrive();
    await pass(1);
    expect([checkout.dialog(), checkout.route(), checkout.store()?.id]).toEqual(['creatingOrder', 'Cart', 7]);
  },
);
