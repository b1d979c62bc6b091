import type { RouteName } from '@constants/routes';
import { startApp } from '../../../test/app';
import { promotionsAnalytics } from './promotions';

test.each<[RouteName, string]>([
  ['Promotions', 'promotions_offer_add_2'],
  ['Menu', 'home_combo_add_2'],
])('a combo that is pressed on %s is reported as %s', (route, eventName) => {
  const app = startApp(route);
  const pressed = { name: 'Dúo', position: 2, offerType: 'Combo', variant: 'XL' };
  app.dispatch(promotionsAnalytics.offerPressEvent(pressed));
  expect(app.seen.at(-1)).toMatchObject({ payload: { eventName, variant: 'XL' } });
});
