import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    title: 'Verificar cuenta',
    subtitle: 'Ingresa el código que recibiste en tu email y la nueva contraseña que quieres usar',
    password: 'Contraseña',
    updatePassword: 'Actualizar contraseña',
  },
  {
    title: 'Verificar Conta',
    subtitle: 'Introduz o código que recebeste no teu email e a nova palavra-chave que queres usar',
    password: 'Palavra-chave',
    updatePassword: 'Atualizar senha',
  },
);
