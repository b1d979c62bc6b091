/*
 * Tests the list as a customer uses it: tiles are found by their text or role and pressed, and the
 * selections passed to `onChange` are compared. The list reads a setting from the store, so each
 * rendering is wrapped in a provider. The store and the `onChange` mock are shared by all tests
 * and are reset before each one. Some tests pass `selected` and so control the selection; the
 * others let the list store it itself.
 */
import '../../loadTranslations';
import { CustomCheckboxList, type CustomCheckboxListProps } from '@components/CustomCheckboxList';
import type { OptionItem, SelectedCheckboxItem } from '@services/models/option';
import { settingsActions } from '@state/settings/actions';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createTestStore } from '../../../../test/store';

const ham = { id: 1, name: 'Jamón' };
const olives = { id: 2, name: 'Aceitunas' };
const basil = { id: 3, name: 'Albahaca' };
const items: OptionItem[] = [ham, olives, basil];

type Props = Partial<CustomCheckboxListProps<OptionItem>>;

const onChange = jest.fn<void, Parameters<NonNullable<Props['onChange']>>>();
const store = createTestStore();
const list = (props: Props) => (
  <Provider store={store}>
    <CustomCheckboxList items={items} onChange={onChange} {...props} />
  </Provider>
);

/**
 * The defaults match a plain press in a list without a side: the whole pizza, one portion.
 */
const chosen = (item: OptionItem, side: SelectedCheckboxItem['side'] = 'all', quantity = 1) => ({
  ...item,
  side,
  quantity,
});
/**
 * Takes the second argument of each call, so an empty result means that `onChange` was not called
 * at all.
 */
const reported = () => onChange.mock.calls.map(([, selectedItems]) => selectedItems);

const press = (name: string) => fireEvent.press(screen.getByText(name));

/**
 * The current values are spread first, so that only this one setting changes.
 */
const buildOrdersInSteps = (showOrderBuilder: boolean) =>
  store.dispatch(
    settingsActions.setRemoteConfigValues({
      ...store.getState().settings.remoteConfigValues,
      showOrderBuilder,
    }),
  );

beforeEach(() => {
  onChange.mockClear();
  buildOrdersInSteps(false);
});

const right = { enabledTooltipSide: 'right' } as const;

// Each row gives the properties, the selection before the press, the title pressed and the
// selections reported, one per call. The same option can be in a selection twice, once per half:
// with ham on the left, pressing ham in the list for the right half yields both entries. Without a
// list side, a press takes ham back even though it is on the left.
test.each<[string, Props, SelectedCheckboxItem[], string, SelectedCheckboxItem[][]]>([
  ['one choice takes the place of another', {}, [chosen(ham)], 'Aceitunas', [[chosen(olives)]]],
  ['the only choice can’t be taken back', {}, [chosen(ham)], 'Jamón', []],
  [
    'a half’s first choice joins that of the other half',
    right,
    [chosen(ham, 'left')],
    'Jamón',
    [[chosen(ham, 'left'), chosen(ham, 'right')]],
  ],
  [
    'a half’s next choice leaves the other half alone',
    right,
    [chosen(ham, 'left'), chosen(basil, 'right')],
    'Aceitunas',
    [[chosen(ham, 'left'), chosen(olives, 'right')]],
  ],
  [
    'one of several choices is taken back, whatever its side',
    { multiOption: true },
    [chosen(ham, 'left'), chosen(basil)],
    'Jamón',
    [[chosen(basil)]],
  ],
  [
    'a half takes back only its own of several choices',
    { multiOption: true, ...right },
    [chosen(ham, 'left'), chosen(ham, 'right')],
    'Jamón',
    [[chosen(ham, 'left')]],
  ],
])('%s', (_, props, selected, pressed, expected) => {
  render(list({ ...props, selected }));
  press(pressed);
  expect(reported()).toEqual(expected);
});

test('the default is chosen and told once, also when its record is made anew', () => {
  const { rerender } = render(list({ multiOption: true, defaultValue: { ...ham, base: true } }));
  // The new object has equal contents but another identity, so comparing by reference would report
  // the default a second time.
  rerender(list({ multiOption: true, defaultValue: { ...ham, base: true } }));
  expect(onChange.mock.calls).toEqual([
    [false, [expect.objectContaining({ id: 1, side: 'all' })], undefined, expect.anything()],
  ]);
  expect(screen.getByRole('checkbox', { name: 'Jamón' })).toBeChecked();
});

test('a half without a choice gets the default, beside what the other half has', () => {
  render(list({ ...right, defaultValue: basil, selected: [chosen(ham, 'left')] }));
  // The left half's entry stays first and unchanged; the default is added with the list's own
  // side.
  expect(reported()).toEqual([[chosen(ham, 'left'), { ...chosen(basil, 'right'), calculatePrice: true }]]);
});

test('a list that gets disabled forgets its choice in silence, and keeps the recipe’s options in use', () => {
  const recipe = [{ ...ham, isDefaultIngredient: true }, olives];
  const { rerender } = render(list({ items: recipe, multiOption: true }));
  press('Aceitunas');
  rerender(list({ items: recipe, multiOption: true, disabled: true }));
  // The one call is that of the press above; disabling the list added none.
  expect(reported()).toHaveLength(1);
  expect(screen.getByRole('checkbox', { name: 'Aceitunas' })).toBeDisabled();
  press('Jamón');
  // Only ham is reported, which shows that the olives chosen earlier are gone from the stored
  // selection.
  expect(reported()[1]).toEqual([chosen({ ...ham, isDefaultIngredient: true })]);
});

// Both options have the id 1, so only the category tells them apart. They are rendered one at a
// time because the tiles use the id as their key.
test('what can’t be chosen is greyed, or gone where orders are built in steps', () => {
  const meats = [
    { id: 1, name: 'Jamón', category: 'meat' },
    { id: 1, name: 'Rúcula', category: 'vegetable' },
  ];
  const enabledItems = [{ category: 'meat', id: 1 }];
  const isThere = (name: string) => screen.queryByRole('radio', { name }) !== null;
  const { rerender } = render(list({ items: meats.slice(1), enabledItems }));
  expect(screen.getByRole('radio', { name: 'Rúcula' })).toBeDisabled();
  // The dispatch happens outside any event, so `act` is needed for the list to render again before
  // the next check.
  act(() => {
    buildOrdersInSteps(true);
  });
  expect(isThere('Rúcula')).toBe(false);
  rerender(list({ items: meats.slice(0, 1), enabledItems }));
  expect(isThere('Jamón')).toBe(true);
});

// A zero surcharge appears only for a price modifier that isn't part of the base, while an option
// with a size needs a surcharge other than zero. The asterisk marks price modifiers in lists with
// a single choice.
test.each([
  ['an extra that costs nothing', { priceModifier: true, delta: 0 }, 'Jamón*', '+ $ 0'],
  ['a size that costs more', { option: 'family', delta: 3490 }, 'Jamón', '+ $ 3.490'],
  ['a size that costs nothing', { option: 'medium', delta: 0 }, 'Jamón', null],
  ['what the price includes', { priceModifier: true, base: true, delta: 0 }, 'Jamón*', null],
])('shows the price of %s', (_, option, name, price) => {
  render(list({ items: [{ ...ham, ...option }] }));
  expect(screen.getByText(name)).toBeTruthy();
  // If no text contains a dollar sign, the query gives null and the whole expression is null, as
  // the last rows expect.
  expect(screen.queryByText(/\$/)?.props.children ?? null).toBe(price);
});

describe('the sides of an ingredient', () => {
  // Calls the long press handler at once, without waiting for the delay. The tile has the role of
  // a checkbox only with `multiOption`.
  const open = (name: string) => fireEvent(screen.getByRole('checkbox', { name }), 'longPress');
  // The mark is a picture, so it is found by its label. `press` looks for visible text and
  // therefore finds only the tooltip's option.
  const mark = (label: string) => screen.queryByLabelText(label) !== null;

  test('a long press chooses it for the whole pizza; then it moves to a half and is doubled', () => {
    render(list({ multiOption: true, enabledTooltip: true }));
    open('Jamón');
    expect(mark('Toda')).toBe(true);
    press('Mitad 1');
    // The second press on the same half reports nothing, so the six actions up to the check lead
    // to only four reports.
    press('Mitad 1');
    press('x2');
    expect(mark('Mitad 1 x2')).toBe(true);
    press('x2');
    expect(reported()).toEqual([
      [chosen(ham)],
      [chosen(ham, 'left')],
      [chosen(ham, 'left', 2)],
      [chosen(ham, 'left')],
    ]);
    fireEvent.press(screen.getByRole('button', { name: 'Cerrar' }));
    expect(screen.queryByText('Mitad 1')).toBeNull();
  });

  test('on one half nothing but the portion can change', () => {
    render(list({ multiOption: true, enabledTooltip: true, ...right }));
    open('Jamón');
    // Left is disabled in a list for the right half, so this press leaves no report between the
    // two expected ones.
    press('Mitad 1');
    press('x2');
    expect(reported()).toEqual([[chosen(ham, 'right')], [chosen(ham, 'right', 2)]]);
  });

  test('what only whole pizzas can have isn’t offered for one half', () => {
    const items = [ham, { ...olives, unavailableForHalves: true }];
    const { rerender } = render(list({ items, multiOption: true, enabledTooltip: true }));
    expect(screen.queryByText('Aceitunas')).not.toBeNull();
    // The list side alone makes the difference: the olives were there in the same list for whole
    // pizzas.
    rerender(list({ items, multiOption: true, enabledTooltip: true, ...right }));
    expect(screen.queryByText('Aceitunas')).toBeNull();
  });

  test('what belongs to a half isn’t doubled there, since nobody would make it so', () => {
    const own = [{ ...ham, isDefaultIngredient: true }];
    const props = { items: own, multiOption: true, enabledTooltip: true };
    const { rerender } = render(list({ ...props, ...right, selected: [chosen(ham, 'right')] }));
    // For a default ingredient on a half, the long press returns before it opens the tooltip.
    open('Jamón');
    expect(screen.queryByText('x2')).toBeNull();
    rerender(list({ ...props, selected: [chosen(ham)] }));
    open('Jamón');
    press('x2');
    // Ham was already selected, so opening the tooltip reports nothing. The entry lacks
    // `isDefaultIngredient` because the tile works with the selected item, not with the list's
    // option.
    expect(reported()).toEqual([[chosen(ham, 'all', 2)]]);
  });
});

test('a press draws no tile again but its own', () => {
  const draw = jest.fn();
  const watched = {
    id: 2,
    name: 'Aceitunas',
    // Counts renderings of this tile, which reads the icon to find its picture. The mock returns
    // undefined, so no picture is ever kept and each rendering reads it again.
    get icon() {
      return draw();
    },
  };
  render(list({ items: [ham, watched], multiOption: true }));
  // Drops the reads of the first rendering, so that only those caused by the press count.
  draw.mockClear();
  press('Jamón');
  expect(reported()).toEqual([[chosen(ham)]]);
  expect(draw).not.toHaveBeenCalled();
});
