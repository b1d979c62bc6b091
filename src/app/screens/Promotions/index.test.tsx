import '../../loadTranslations';
import { offerFetches } from '@state/offer/slice';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { Provider } from 'react-redux';
import { startApp } from '../../../../test/app';
import { samplePromotion } from '../../../../test/samples';
import { Promotions } from './index';
import { ITEM_WIDTH } from './PromotionCard';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('only the promotion at which the carousel comes to rest is reported as seen', () => {
  const app = startApp('Promotions');
  const promotions = ['Dúo', 'Familiar', 'Fiesta'].map((name, id) => samplePromotion({ id, name }));
  app.dispatch(offerFetches.GET_PROMOTIONS.success(promotions));
  render(
    <Provider store={app}>
      <Promotions />
    </Provider>,
  );
  const scrollTo = (card: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
      nativeEvent: { contentOffset: { x: card * (ITEM_WIDTH + 12) } },
    });
  scrollTo(1);
  scrollTo(2);
  act(() => void jest.runAllTimers());
  const seen = app.seen.filter(({ type }) => type === '@@ANALYTICS/LOG_EVENT');
  expect(seen).toMatchObject([{ payload: { name: 'Fiesta', position: 2 } }]);
});
