import { TextField } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { type InputProps, withFormField } from '@components/withFormField';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useSchemaForm } from '@utils/useSchemaForm';
import { FormProvider } from 'react-hook-form';
import { TextInput, View } from 'react-native';
import { object, string } from 'yup';

const schema = object({
  coupon: string().required('Falta el cupón').max(5, 'Demasiado largo'),
  name: string().trim().required('Falta el nombre'),
});

const onSubmit = jest.fn();
const onCouponChange = jest.fn();

const CouponForm = () => {
  const form = useSchemaForm(schema, { coupon: '', name: '' });
  return (
    <FormProvider {...form}>
      <View>
        <TextField name="coupon" title="Cupón" onChange={onCouponChange} />
        <TextField name="name" title="Nombre" />
        <DesignSystemButton title="Enviar" onPress={form.handleSubmit(values => onSubmit(values))} />
      </View>
    </FormProvider>
  );
};

const drawn: string[] = [];

const CountedField = withFormField<string, InputProps<string> & { id: string }>(({ id, value, onChange }) => {
  drawn.push(id);
  return <TextInput aria-label={id} value={value} onChangeText={onChange} />;
});

const CountedForm = () => (
  <FormProvider {...useSchemaForm(schema, { coupon: '', name: '' })}>
    <CountedField name="coupon" id="one" />
    <CountedField name="name" id="other" />
  </FormProvider>
);

const field = (name: string) => screen.getByLabelText(name);

beforeEach(() => {
  jest.clearAllMocks();
  render(<CouponForm />);
});

test('a wrong field shows its error once it has been left, and no longer than it is wrong', async () => {
  await act(async () => fireEvent.changeText(field('Cupón'), 'PIZZA2026'));
  expect(screen.queryByText('Demasiado largo')).toBeNull();
  await act(async () => fireEvent(field('Cupón'), 'blur'));
  expect(screen.getByText('Demasiado largo')).toBeTruthy();
  await act(async () => fireEvent.changeText(field('Cupón'), 'PIZZA'));
  expect(screen.queryByText('Demasiado largo')).toBeNull();
});

test('submitting shows the errors of all fields, also of those never touched', async () => {
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Enviar' })));
  expect(screen.getByText('Falta el cupón')).toBeTruthy();
  expect(screen.getByText('Falta el nombre')).toBeTruthy();
  expect(onSubmit).not.toHaveBeenCalled();
});

test('a text is sent in order, also from a field that was never left', async () => {
  await act(async () => fireEvent.changeText(field('Cupón'), 'PIZZA'));
  expect(onCouponChange).toHaveBeenCalledWith('PIZZA');
  await act(async () => fireEvent.changeText(field('Nombre'), ' Ana María '));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Enviar' })));
  expect(onSubmit).toHaveBeenCalledWith({ coupon: 'PIZZA', name: 'Ana María' });
});

test('only the field that changes is drawn again', async () => {
  render(<CountedForm />);
  drawn.length = 0;
  await act(async () => fireEvent.changeText(field('one'), 'PIZZA'));
  expect(new Set(drawn)).toEqual(new Set(['one']));
});
