import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    oldPassword: 'Contraseña actual',
    newPassword: 'Nueva contraseña',
    save: 'Guardar',
    changePassword: 'Cambiar contraseña',
    defaultChangePasswordError: 'Hubo un error al cambiar la contraseña. Vuelva a intentarlo',
    invalidPassword: 'Contraseña inválida',
    limitExceeded: 'Límite excedido para restablecer contraseña. Espere unos minutos y reintente nuevamente',
    fieldEmpty: 'Campo requerido',
  },
  {
    oldPassword: 'Senha atual',
    newPassword: 'Nova senha',
    save: 'Guardar',
    changePassword: 'Alterar senha',
    defaultChangePasswordError: 'Aconteceu um erro ao alterar a senha. Volta a tentar',
    invalidPassword: 'Senha inválida',
    limitExceeded: 'Limite excedido para restabelecer a senha. Espere uns minutos e volte a tentar',
    fieldEmpty: 'Campo obrigatório',
  },
);
