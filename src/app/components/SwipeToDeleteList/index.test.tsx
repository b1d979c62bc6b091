import { SwipeToDeleteList } from '@components/SwipeToDeleteList';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

interface Line {
  id: string;
}

const COMBO: Line = { id: 'Combo' };
const LINES = [{ id: 'Margarita' }, COMBO];

const Row = ({ item }: { item: Line }) => <Text>{item.id}</Text>;

const onDeleteItem = jest.fn();

const show = (
  props: { disabled?: boolean; currentSelectedPromo?: Line; onClickItem?: (line: Line) => void } = {},
) =>
  render(
    <SwipeToDeleteList
      data={LINES}
      keyExtractor={({ id }) => id}
      nameExtractor={({ id }) => id}
      renderItem={Row}
      onDeleteItem={onDeleteItem}
      {...props}
    />,
  );

const hidden = { includeHiddenElements: true };
const layOutRows = () => {
  for (const { id } of LINES) {
    fireEvent(screen.getByText(id, hidden), 'layout', { nativeEvent: { layout: { height: 80 } } });
  }
};
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const deleteButton = (name: string) => screen.getByRole('button', { name: `Eliminar ${name}`, ...hidden });
const pressDelete = (name: string) => fireEvent.press(deleteButton(name));
/** As the keyboard does. */
const openRow = (name: string) => fireEvent(deleteButton(name), 'focus');

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('showing a list deletes nothing', async () => {
  show();
  layOutRows();
  await pass(2000);
  expect(onDeleteItem).not.toHaveBeenCalled();
});

test('an item is deleted once its row has shrunk away; if it stays, so does the row', async () => {
  let fail = () => {};
  onDeleteItem.mockReturnValue(new Promise<void>(resolve => (fail = resolve)));
  show();
  layOutRows();
  await pass(2000);
  pressDelete('Margarita');
  expect(onDeleteItem).not.toHaveBeenCalled();
  await pass(2000);
  expect(onDeleteItem.mock.calls).toEqual([[LINES[0]]]);
  expect(screen.queryByText('Margarita')).toBeNull();

  await act(async () => fail());
  await pass(2000);
  expect(screen.getByText('Margarita')).toBeTruthy();
  expect(onDeleteItem).toHaveBeenCalledTimes(1);
});

test('a press on another row closes the open one, and does its own work once that is deleted', async () => {
  onDeleteItem.mockResolvedValue(undefined);
  const onClickItem = jest.fn();
  show({ onClickItem });
  layOutRows();
  await pass(2000);
  const pressCombo = () => fireEvent.press(screen.getByText('Combo'), { nativeEvent: { pageX: 0 } });
  openRow('Margarita');
  pressCombo();
  expect(onClickItem).not.toHaveBeenCalled();

  openRow('Margarita');
  pressDelete('Margarita');
  await pass(2000);
  pressCombo();
  expect(onClickItem.mock.calls).toEqual([[LINES[1]]]);
});

test.each([
  ['while the owner refuses', { disabled: true }],
  ['of the promotion that was taken when offered', { currentSelectedPromo: COMBO }],
])('no deletion %s', async (_, props) => {
  show(props);
  layOutRows();
  await pass(2000);
  pressDelete('Combo');
  await pass(2000);
  expect(onDeleteItem).not.toHaveBeenCalled();
});
