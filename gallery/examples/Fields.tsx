/*
 * Shows text inputs with icons, errors, hidden text, a delete button and several lines. A small
 * factory turns props and a starting text into a component that keeps its own value, so the
 * examples can be typed into independently.
 */
import { pictures } from '@assets';
import { CustomTextInput } from '@components/CustomTextInput';
import { type ComponentProps, useState } from 'react';

type Props = ComponentProps<typeof CustomTextInput>;

/**
 * Call it outside rendering, as the examples do: each call makes a new component type, and React
 * would remount the input and lose its text if that happened during a render.
 */
const field =
  (props: Props, initial = '') =>
  () => {
    const [value, setValue] = useState(initial);
    // The value and its handler come after the spread, so props can't replace them, whereas
    // underline comes before it and can be switched off.
    return <CustomTextInput underline {...props} value={value} onChange={setValue} />;
  };

export const examples = {
  'Title and underline': field({ title: 'Nombre', placeholder: 'Tu nombre' }),
  'With icon': field({ placeholder: 'Correo electrónico', labelIcon: pictures.ic_mail }),
  Password: field({ title: 'Contraseña', secureTextEntry: true, showEye: true }, 'Secreto-1'),
  Wrong: field(
    { title: 'Correo', labelIcon: pictures.ic_mail, invalid: true, error: 'Ingresa un correo válido' },
    'ana@',
  ),
  'Wrong, for a long reason': field(
    {
      title: 'Contraseña',
      invalid: true,
      error: 'Solo puede contener mayúsculas, minúsculas, números y caracteres especiales',
    },
    'ñandú',
  ),
  'Can be emptied': field({ placeholder: 'Cupón', showDelete: true }, 'PIZZA20'),
  'While emptied': field({ placeholder: 'Cupón', showDelete: true, loading: true }, 'PIZZA20'),
  'Several lines, counted': field(
    {
      title: 'Nota',
      multiline: true,
      maxLength: 300,
      avalaibleCharacters: true,
      multilineContainerStyle: { height: 90 },
    },
    'El timbre no funciona.\nPor favor, llamar.',
  ),
};
