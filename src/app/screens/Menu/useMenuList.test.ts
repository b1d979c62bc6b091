import '../../loadTranslations';
import { act, renderHook } from '@testing-library/react-native';
import type { ScrollView } from 'react-native';
import type { MenuRow } from './rows';
import { HEADER, useMenuList } from './useMenuList';

jest.mock('@constants/device', () => ({
  ...jest.requireActual<typeof import('@constants/device')>('@constants/device'),
  WINDOW_HEIGHT: 800,
}));

const title = (identifier: string): MenuRow => ({
  kind: 'title',
  key: identifier,
  section: { identifier, title: identifier, offers: [], products: [] },
  hasOwnPizzas: false,
});

const offers = title('offers');
const pizzas = title('pizzas');

/** A menu with a header of 100 points and rows of 56, which scrolls to its pizzas. */
const goToPizzas = () => {
  const scrollTo = jest.fn();
  const { result, rerender } = renderHook(useMenuList, { initialProps: [offers, pizzas] });
  const draw = (key: string, height: number) => act(() => result.current.onHeight(key, height));
  result.current.list.current = { scrollTo } as unknown as ScrollView;
  draw(HEADER, 100);
  draw('offers', 56);
  act(() => result.current.scrollTo('pizzas'));
  draw('pizzas', 56);
  return { result, rerender, draw, sentTo: () => scrollTo.mock.calls.map(([{ y }]) => y) };
};

test('a press leads to its section once that is drawn, also when what stands above grows meanwhile', () => {
  const { rerender, draw, sentTo } = goToPizzas();
  draw(HEADER, 314);
  rerender([{ kind: 'points', key: 'points', variant: 'points' }, offers, pizzas]);
  draw('points', 66);
  expect(sentTo()).toEqual([156, 370, 436]);
});

test('a menu that another screen hides stays where it is', () => {
  const { draw, sentTo } = goToPizzas();
  for (const key of [HEADER, 'offers', 'pizzas']) draw(key, 0);
  expect(sentTo()).toEqual([156]);
});

test('customers who take the list into their own hands aren’t led any more', () => {
  const { result, draw, sentTo } = goToPizzas();
  act(() => result.current.handlers.onWheel());
  draw(HEADER, 314);
  expect(sentTo()).toHaveLength(1);
});

test('only what lies within two screens of what shows has its pictures, so that a long menu fits into a phone', () => {
  const rows = Array.from({ length: 20 }, (_, index) => title(`row${index}`));
  const { result } = renderHook(useMenuList, { initialProps: rows });
  const near = () => result.current.shown.flatMap(({ row, isNear }) => (isNear ? [row.key] : []));
  const scrollTo = (y: number) =>
    act(() => result.current.onScroll({ nativeEvent: { contentOffset: { y } } } as never));
  act(() => {
    for (const { key } of rows) result.current.onHeight(key, 400);
  });
  scrollTo(4000);
  expect(near()).toEqual([
    'row5',
    'row6',
    'row7',
    'row8',
    'row9',
    'row10',
    'row11',
    'row12',
    'row13',
    'row14',
    'row15',
    'row16',
  ]);
});
