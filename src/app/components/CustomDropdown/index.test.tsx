/*
 * Drives the form-bound dropdown through a real form: the schema supplies the error text, the
 * toggle holds whether the list is open, and the submit handler receives what the form stored.
 */
import { DropdownField } from '@components/CustomDropdown';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useToggle } from '@utils/useToggle';
import { FormProvider } from 'react-hook-form';
import { Text } from 'react-native';
import { mixed, object } from 'yup';

const schema = object({ idType: mixed().required('Elige un documento') });
const passport = { title: 'Pasaporte' };

const Form = ({ onSubmit }: { onSubmit: (values: unknown) => void }) => {
  const form = useSchemaForm(schema);
  const [isOpen, toggle] = useToggle();
  return (
    <FormProvider {...form}>
      <DropdownField
        name="idType"
        title="Documento"
        placeholder="Selecciona"
        items={[{ title: 'RUT' }, passport]}
        showList={isOpen}
        onPress={toggle}
        onOptionPress={toggle}
      />
      <Text onPress={form.handleSubmit(values => onSubmit(values))}>Guardar</Text>
    </FormProvider>
  );
};

// The two presses open and close the list without a choice, which must not yet raise the error.
// The first save does, because `idType` is still empty.
test('its form gets the whole option, and complains of none only once it is sent', async () => {
  const onSubmit = jest.fn();
  render(<Form onSubmit={onSubmit} />);
  const field = screen.getByRole('button', { name: 'Documento, Selecciona' });
  fireEvent.press(field);
  fireEvent.press(field);
  expect(screen.queryByText('Pasaporte')).toBeNull();
  expect(screen.queryByText('Elige un documento')).toBeNull();
  // Validation finishes asynchronously, so the awaited `act` lets its result render before the
  // next check.
  const save = () => act(async () => fireEvent.press(screen.getByText('Guardar')));
  await save();
  expect(screen.getByText('Elige un documento')).toBeTruthy();
  fireEvent.press(field);
  fireEvent.press(screen.getByText('Pasaporte'));
  await save();
  // Exactly one call proves that the rejected first save never reached `onSubmit`. The value is
  // the whole `passport` object, not its title.
  expect(onSubmit.mock.calls).toEqual([[{ idType: passport }]]);
});
