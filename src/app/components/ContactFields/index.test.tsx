import { render, screen, userEvent } from '@testing-library/react-native';
import { FormProvider, useForm } from 'react-hook-form';
import { PhoneField } from '.';

const Form = () => (
  <FormProvider {...useForm()}>
    <PhoneField />
  </FormProvider>
);

test.each([
  ['+56 9 1234 5678', '+56912345678'],
  ['9 1234 5678', '+56912345678'],
])('the number %s, pasted with its spaces, keeps all digits', async (pasted, kept) => {
  render(<Form />);
  const field = screen.getByLabelText('Teléfono');
  await userEvent.paste(field, pasted);
  expect(field.props.value).toBe(kept);
});
