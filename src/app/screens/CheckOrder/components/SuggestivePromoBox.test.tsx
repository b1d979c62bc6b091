import type { OfferProposal } from '@services/models/cart';
import { cartFetches } from '@state/cart/slice';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../../test/app';
import { SuggestivePromoBox } from './SuggestivePromoBox';

test('promotions for the cart before can’t be taken while new ones are looked for', () => {
  const app = startApp('CheckOrder');
  const promo: OfferProposal = { id: 30, offerType: 'Combo', name: 'Dúo', discount: 25, matchedItems: [] };
  app.dispatch(cartFetches.GET_SUGGESTIVE_PROMO.success([promo]));
  render(
    <Provider store={app}>
      <SuggestivePromoBox />
    </Provider>,
  );
  act(() => {
    app.dispatch(cartFetches.GET_SUGGESTIVE_PROMO.start());
  });
  fireEvent.press(screen.getByRole('checkbox', { name: 'Dúo' }));
  expect(app.getState().cart.selectedPromo).toBeNull();
});
