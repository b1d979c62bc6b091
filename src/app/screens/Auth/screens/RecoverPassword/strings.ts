import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    forgotYourPassword: 'Verificar cuenta',
    send: 'Enviar',
    emailValidation: 'El email es inválido',
    userDoesNotExist: 'El usuario no existe',
    defaultRecoverPasswordError: 'Hubo un error restableciendo la contraseña',
    limitExceeded: 'Límite de intentos excedido',
    enterYourEmailAndRecover: 'Ingresa tu mail y te enviaremos los pasos a seguir para recuperarla',
    notVerifiedUser: 'No tenemos verificado tu email o teléfono',
  },
  {
    forgotYourPassword: 'Verificar Conta',
    send: 'Enviar',
    emailValidation: 'O email é inválido',
    userDoesNotExist: 'O usuário não existe',
    defaultRecoverPasswordError: 'Houve um erro ao tentar restabelecer a palavra-chave',
    limitExceeded: 'Número de tentativas excedido',
    enterYourEmailAndRecover: 'Introduz o teu email e enviaremos os passos para a poderes recuperar',
    notVerifiedUser: 'Não temos os teus dados confirmados (email ou telefone móvel)',
  },
  {
    cl: {
      notVerifiedUser: 'No tenemos registrado o verificado tu email o teléfono',
    },
    es: {
      enterYourEmailAndRecover: 'Introduce tu mail y te enviaremos los pasos a seguir para recuperarla',
    },
  },
);
