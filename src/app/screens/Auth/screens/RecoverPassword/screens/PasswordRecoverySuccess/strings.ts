import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    title: '¡Hecho!',
    subtitle: 'Tu contraseña ha sido cambiada con éxito',
    goToLogin: 'IR AL INGRESO',
    goBack: 'Volver',
  },
  {
    title: 'Feito!',
    subtitle: 'A tua palavra-chave foi alterada com êxito',
    goToLogin: 'IR PARA O INÍCIO DE SESSÃO',
    goBack: 'Voltar',
  },
  {
    es: {
      goToLogin: 'IR AL INICIO DE SESIÓN',
    },
  },
);
