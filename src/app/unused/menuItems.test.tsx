import '../loadTranslations';
import * as settings from '@constants/settings';
import type { MenuEntry } from '@services/models/menu';
import { useAppSelector } from '@state/hooks';
import { menuFetches } from '@state/menu/slice';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';
import { startApp } from '../../../test/app';
import { sampleProduct } from '../../../test/samples';
import { PlainItem } from './PlainItem';
import { SuggestedItem } from './SuggestedItem';

const variant = (id: number, name: string, price: number) => ({
  id,
  name,
  price,
  priceCurrency: 'CLP',
  menuableId: id,
  menuableType: 'PizzaVariant',
  menuable: { id, name, nutritionalInfo: { id, calories: 250, grams: 110, portions: 8 } },
});

const variants = [variant(21, 'Familiar', 12_990), variant(22, 'Mediana', 9990)];

const onAdd = jest.fn();

beforeEach(() => {
  onAdd.mockClear();
  jest.replaceProperty(settings, 'crustoPointsEnabled', true);
});

const add = () => fireEvent.press(screen.getByRole('button', { name: /^Agregar/ }));

type Suggested = Omit<ComponentProps<typeof SuggestedItem>, 'item' | 'onAddItemToCart'> &
  Partial<ComponentProps<typeof SuggestedItem>['item']>;

test.each<[string, Suggested, RegExp | null, unknown[][]]>([
  ['points at first', {}, null, [[false, variants[0]]]],
  ['money once it is chosen', {}, /^\$/, [[true, variants[0]]]],
  [
    'money alone where there are no points to pay with',
    { pointsDisabled: true },
    /Puntos/,
    [[true, variants[0]]],
  ],
  ['nothing while it can’t be had', { isEnabled: false }, null, []],
])('a suggested product takes %s', (_, { pointsDisabled, ...more }, pressed, told) => {
  const item = { ...sampleProduct({ variants }), pointsSpent: 1200, isEnabled: true, ...more };
  render(
    <Provider store={startApp('Menu')}>
      <SuggestedItem item={item} pointsDisabled={pointsDisabled} onAddItemToCart={onAdd} />
    </Provider>,
  );
  if (pressed) fireEvent.press(screen.getByRole('radio', { name: pressed }));
  add();
  expect(onAdd.mock.calls).toEqual(told);
});

const FromMenu = (props: Partial<ComponentProps<typeof PlainItem>>) =>
  useAppSelector(({ menu }) => menu.menuList).map(entry => (
    <PlainItem key={entry.id} item={entry} onModifyMenu={onAdd} onAddItemToCart={onAdd} {...props} />
  ));

const showPlain = (entry: MenuEntry, props: Partial<ComponentProps<typeof PlainItem>> = {}) => {
  const app = startApp('Menu');
  app.dispatch(menuFetches.GET_MENU_BY_MENU_ID.success([entry]));
  render(
    <Provider store={app}>
      <FromMenu {...props} />
    </Provider>,
  );
  return app;
};

test('a version that is chosen on the card becomes the menu’s own, and the card tells its facts', () => {
  const app = showPlain(sampleProduct({ variants, menuable: { category: 'pizza', dropdownText: 'Elige' } }));
  expect(screen.queryByRole('button', { name: /nutricional/ })).toBeNull();
  fireEvent.press(screen.getByText('Elige'));
  fireEvent.press(screen.getByText('Mediana $ 9.990'));
  expect(app.getState().menu.menuList[0]?.selectedVariantId).toBe(22);
  screen.getByText('$ 9.990');
  fireEvent.press(screen.getByRole('button', { name: /nutricional/ }));
  screen.getByText('Calorías p/ trozo: ');
});

test.each([
  ['pizza', true],
  ['byop', false],
  ['by_halves', false],
] as const)('what is on a %s can be changed: %s', (category, isShown) => {
  showPlain(sampleProduct({ menuable: { category } }));
  expect(screen.queryByText('Personalizar') !== null).toBe(isShown);
});
