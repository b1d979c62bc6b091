import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    changePhone: 'Cambiar teléfono',
    phone: 'Teléfono',
    password: 'Contraseña',
    optionalPassword: 'Contraseña (opcional)',
    save: 'Guardar',
    title: 'Verificación',
    subtitle: 'Ingresa el código que recibiste en tu email y la nueva contraseña que quieres usar',
    notAuthorized: 'Contraseña incorrecta',
    defaultUpdateError: 'Hubo un error al modificar el teléfono',
  },
  {
    changePhone: 'Alterar telefone',
    phone: 'Telefone',
    password: 'Palavra-chave',
    optionalPassword: 'Palavra-chave (opcional)',
    save: 'Guardar',
    title: 'Verificação',
    subtitle: 'Introduz o código que recebeste no teu email e a nova palavra-chave que queres usar',
    notAuthorized: 'Palavra-chave incorreta',
    defaultUpdateError: 'Houve um erro ao alterar o telefone',
  },
);
