import { atTheCheckout, pass } from '../../../test/checkout';

afterEach(() => jest.useRealTimers());

test.each([false, true])(
  'a saved card isn’t charged before the bank’s page: if its start fails, the same order is paid next, app ended: %s',
  async isEnded => {
    const checkout = await atTheCheckout('powertranz12');
    checkout.lose({ path: /payments/, times: 1, isUnsent: true });
    await checkout.confirm();
    expect(checkout.told()).toMatch(/^Hubo un error al generar el pago con /);
    if (isEnded) {
      await checkout.restart();
      await pass(130);
      expect([checkout.route(), checkout.told()]).toEqual(['Menu', undefined]);
      checkout.choose('powertranz12');
    }
    await checkout.confirm();
    expect([checkout.route(), checkout.orders()]).toEqual(['OnlinePayment', 1]);
  },
);
