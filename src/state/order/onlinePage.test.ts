import { startApp } from '../../../test/app';
import { back, navigate } from '../nav/actions';
import { paymentSlice } from '../payment/slice';
import { leaveOnlinePage } from './onlinePage';

const payment = { orderId: 7, method: 'webpay', name: 'Webpay', source: { uri: 'https://bank.test' } };

test.each([
  ['the app is only drawn anew', false],
  // The store learns of a gesture after the screen has gone.
  ['the customer has closed it by a gesture', true],
])('a bank’s page disappears because %s', async (_, isLeft) => {
  const app = startApp('Cart');
  app.dispatch(paymentSlice.actions.SET_ONLINE_PAYMENT(payment));
  app.dispatch(navigate({ routeName: 'OnlinePayment', params: { orderId: 7 } }));
  const leaving = app.dispatch(leaveOnlinePage(7));
  if (isLeft) app.dispatch(back());
  await leaving;
  expect(app.getState().payment.onlinePayment).toEqual(isLeft ? null : payment);
});
