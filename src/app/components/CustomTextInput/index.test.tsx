import { CustomTextInput } from '@components/CustomTextInput';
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
