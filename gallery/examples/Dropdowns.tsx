/*
 * Shows three kinds of dropdown: a field in a validated form, a list of search results and a
 * choice in a window. The field and the window keep the chosen text in local state and hand it
 * back to the component as a prop. The search results are a fixed list whose presses do nothing.
 */
import { pictures } from '@assets';
import { DropdownField as Dropdown } from '@components/CustomDropdown';
import { CustomDropdownList } from '@components/CustomDropdownList';
import { CustomTextInput } from '@components/CustomTextInput';
import { DesignSystemButton } from '@components/DesignSystemButton';
import { ModalDropdown } from '@components/ModalDropdown';
import { useSchemaForm } from '@utils/useSchemaForm';
import { useToggle } from '@utils/useToggle';
import { useState } from 'react';
import { FormProvider } from 'react-hook-form';
import { View } from 'react-native';
import { mixed, object } from 'yup';

const idTypes = [{ title: 'RUT' }, { title: 'Pasaporte' }, { title: 'Documento de identidad extranjero' }];

/**
 * The key has to equal the name of the dropdown below, since the form links a value and its error
 * to a field by name.
 */
const schema = object({ idType: mixed().required('Elige un tipo de documento') });

const Field = () => {
  const form = useSchemaForm(schema);
  const [isOpen, toggle] = useToggle();
  const [selected, setSelected] = useState('');
  return (
    <FormProvider {...form}>
      <Dropdown
        name="idType"
        title="Tipo de documento"
        placeholder="Selecciona"
        selected={selected}
        items={idTypes}
        showList={isOpen}
        onPress={toggle}
        onOptionPress={({ title }) => {
          // Choosing an option stores its title for display and then closes the list through the
          // same toggle that opened it.
          setSelected(title);
          toggle();
        }}
      />
      <CustomTextInput underline title="Número" />
      <CustomTextInput underline title="Razón social" />
      <DesignSystemButton primary title="Guardar" onPress={form.handleSubmit(() => undefined)} />
    </FormProvider>
  );
};

const articles = [
  { title: '¿Cómo cambio mi dirección?', sectionName: 'Mi cuenta' },
  { title: '¿Qué pasa si mi pedido llega frío o incompleto?', sectionName: 'Pedidos' },
  { title: 'Medios de pago' },
];

const pizzas = ['Margarita', 'Pepperoni', 'Cuatro quesos', 'Napolitana', 'Hawaiana', 'Vegetariana'];
/**
 * Twelve options from six names: id 0 gives "Margarita 1" and id 6 gives "Margarita 7". The number
 * keeps the names distinct, which matters because the selection is remembered by name. The 6 has
 * to match the length of pizzas; with a shorter array some names would read "undefined".
 */
const variants = Array.from({ length: 12 }, (_, id) => ({ id, name: `${pizzas[id % 6]} ${id + 1}` }));

/**
 * Without a count, as in the first window example, the first three variants are offered. There are
 * twelve variants, so a larger count adds none. The initial text is a prompt and not one of the
 * options.
 */
const Choice = ({ count = 3 }) => {
  const [selected, setSelected] = useState('Elige una especialidad');
  return (
    <ModalDropdown
      closeOnOverlayPress
      items={variants.slice(0, count)}
      selectedOption={selected}
      leftIcon={pictures.circle_half_1}
      onSelectItem={({ name }) => setSelected(name)}
    />
  );
};

export const examples = {
  'In a form': Field,
  'Search results': () => (
    <View style={{ height: 230 }}>
      <CustomDropdownList showIcon items={articles} onPress={() => undefined} />
    </View>
  ),
  'In a window': Choice,
  'In a window, with many options': () => <Choice count={12} />,
};
