import { CustomTextInput } from '@components/CustomTextInput';
import { COUNTRY_CODE } from '@constants/formFields';
import { fireEvent, render, screen } from '@testing-library/react-native';

test('a password opens hidden, and its eye shows and hides it', () => {
  render(<CustomTextInput title="Clave" value="Secreto-1" secureTextEntry showEye autoComplete="name" />);
  const field = () => screen.getByLabelText('Clave').props;
  expect(field()).toMatchObject({ secureTextEntry: true, autoComplete: 'off' });
  fireEvent.press(screen.getByRole('button'));
  expect(field()).toMatchObject({ secureTextEntry: false, autoComplete: 'off' });
  fireEvent.press(screen.getByRole('button'));
  expect(field().secureTextEntry).toBe(true);
});

test.each([
  [undefined, '45/45'],
  ['Dejar en portería', '28/45'],
])('counts the characters left after %s', (value, counter) => {
  render(<CustomTextInput avalaibleCharacters maxLength={45} value={value} />);
  expect(screen.getByText(counter)).toBeTruthy();
});

test('text is deleted by its button, unless that is under way', () => {
  const onDelete = jest.fn();
  const { rerender } = render(<CustomTextInput value="PIZZA20" showDelete onDelete={onDelete} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onDelete).toHaveBeenCalledTimes(1);
  rerender(<CustomTextInput value="PIZZA20" showDelete loading onDelete={onDelete} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test.each([
  ['behind a calling code that stands alone', COUNTRY_CODE, 0, { start: 3, end: 3 }],
  ['where a number is corrected', `${COUNTRY_CODE}912345678`, 0, undefined],
  ['where all is selected to be replaced', COUNTRY_CODE, 3, undefined],
])('the cursor stands %s', (_, value, end, selection) => {
  render(<CustomTextInput title="Teléfono" value={value} />);
  fireEvent(screen.getByLabelText('Teléfono'), 'selectionChange', {
    nativeEvent: { selection: { start: 0, end } },
  });
  expect(screen.getByLabelText('Teléfono').props.selection).toEqual(selection);
});
