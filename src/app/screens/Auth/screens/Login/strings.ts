import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    forgotPassword: 'Olvidé mi contraseña',
    hasAccount: '¿Aún no tienes cuenta?',
    loginMessage: 'Ingresar',
    continueAsGuest: 'Continuar como invitado',
    orLogIn: 'O inicia sesión',
    password: 'Contraseña',
    signUp: 'Regístrate',
    notAuthorized: 'Email y/o contraseña incorrectos',
    notConfirmed: 'La cuenta no ha sido confirmada',
    defaultLoginError: 'Hubo un error al iniciar sesión',
    passwordResetRequired: 'Debes restablecer tu contraseña',
    passwordResetErrorMessage:
      'Tu seguridad es lo más importante y por eso implementamos continuas mejoras para seguir garantizándola.\n\nPara que puedas seguir haciendo tus pedidos, ',
    passwordResetErrorLink: 'verifica aquí tu cuenta.',
  },
  {
    forgotPassword: 'Esqueci-me da minha palavra-chave',
    hasAccount: 'Ainda não tens conta?',
    loginMessage: 'Entrar',
    continueAsGuest: 'Continuar como convidado',
    orLogIn: 'Ou inicia sessão',
    password: 'Palavra-chave',
    signUp: 'Regista-te',
    notAuthorized: 'Email e/ou palavra-chave incorretos',
    notConfirmed: 'A conta não foi confirmada',
    defaultLoginError: 'Houve um erro ao iniciar a sessão',
    passwordResetRequired: 'Deve redefinir sua senha',
    passwordResetErrorMessage:
      'A tua segurança é o mais importante, por isso implementamos continuamente melhorias para a garantir a todo o momento.\n\nPara que possas continuar a fazer os teus pedidos, ',
    passwordResetErrorLink: 'verifica a tua conta aqui.',
  },
  {
    cr: {
      forgotPassword: 'Recuperar contraseña',
    },
  },
);
