import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    title: 'Crusto puntos',
    enter: 'Ingresar',
    signIn: 'Registrarse',
    join: 'Únete y acumula',
    oneCrustoPoint: ' 1 Crusto Punto por cada {{0}} en pedidos online.',
    multipleCrustoPoints: ' {{1}} Crusto Puntos por cada {{0}} en pedidos online.',
    redeemForPizza: '¡Canjéalos por pizza y mucho más!',
    registerHere: 'Regístrate Aquí',
    logIn: 'Inicia Sesión',
  },
  {
    title: 'Pontos Crusto',
    enter: 'Introduzir',
    signIn: 'Registrar-se',
    join: 'Junta-te ao clube e acumula!',
    oneCrustoPoint: '1 Ponto Crusto por cada {{0}} em cada pedido Online',
    multipleCrustoPoints: ' {{1}} Pontos Crusto para cada {{0}} em pedidos on-line.',
    redeemForPizza: 'Troca-os por Pizza/s e muito mais!',
    registerHere: 'Registe-se Aqui',
    logIn: 'Login',
  },
);
