import '../../loadTranslations';
import { act, renderHook } from '@testing-library/react-native';
import type { FlatList } from 'react-native';
import type { MenuRow } from './rows';
import { useMenuList } from './useMenuList';

const title = (identifier: string): MenuRow => ({
  kind: 'title',
  key: identifier,
  section: { identifier, title: identifier, offers: [], products: [] },
  hasOwnPizzas: false,
});

const offers = title('offers');
const pizzas = title('pizzas');

/** A menu whose header is 100 high, on the way to its pizzas. */
const goToPizzas = () => {
  const scrollToOffset = jest.fn();
  const { result, rerender } = renderHook(useMenuList, { initialProps: [offers, pizzas] });
  result.current.list.current = { scrollToOffset } as unknown as FlatList<MenuRow>;
  act(() => result.current.onHeaderLayout(100));
  act(() => result.current.scrollTo('pizzas'));
  return { result, rerender, sentTo: () => scrollToOffset.mock.calls.map(([{ offset }]) => offset) };
};

test('a press leads to its section, also when what stands above grows meanwhile', () => {
  const { result, rerender, sentTo } = goToPizzas();
  act(() => result.current.onHeaderLayout(314));
  rerender([{ kind: 'points', key: 'points', variant: 'points' }, offers, pizzas]);
  const [first, second, third] = sentTo();
  expect(second).toBe(first + 214);
  expect(third).toBe(result.current.getItemLayout(null, 2).offset);
  expect(third).toBeGreaterThan(second);
});

test('customers who take the list into their own hands aren’t led any more', () => {
  const { result, sentTo } = goToPizzas();
  act(() => result.current.handlers.onWheel());
  act(() => result.current.onHeaderLayout(314));
  expect(sentTo()).toHaveLength(1);
});
