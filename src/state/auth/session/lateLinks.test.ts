import { authActions } from '@state/auth/actions';
import { navigate } from '@state/nav/actions';
import { atTheCheckout, pass } from '../../../../test/checkout';
import { holdAnswers } from '../../../../test/holdAnswers';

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
    const { held, arrive } = holdAnswers(path);
    checkout.use(({ dispatch }) => {
      dispatch(authActions.setAppReady());
      dispatch(navigate({ routeName: 'Cart' }));
      dispatch(authActions.followLink(`https://crustova.test${link}`));
    });
    await checkout.confirm(2);
    expect([held(), checkout.dialog()]).toEqual([1, 'creatingOrder']);
    arrive();
    await pass(1);
    expect([checkout.dialog(), checkout.route(), checkout.store()?.id]).toEqual(['creatingOrder', 'Cart', 7]);
  },
);
