/*
 * Holds the Spanish and Portuguese texts of the invitation to the points programme.
 */
import { ownTexts } from '@translations/tables';

/**
 * In pointsForMoney, {{0}} is the formatted amount and {{1}} the number of points, which also
 * chooses between the singular and plural noun.
 */
export const strings = ownTexts(
  {
    title: 'Crusto Puntos',
    enter: 'Ingresar',
    signIn: 'Registrarse',
    join: 'Únete y acumula',
    pointsForMoney: '{{1}} {{1|Crusto Punto|Crusto Puntos}} por cada {{0}} en pedidos online.',
    redeemForPizza: '¡Canjéalos por pizza y mucho más!',
    registerHere: 'Regístrate Aquí',
    logIn: 'Inicia Sesión',
  },
  {
    title: 'Pontos Crusto',
    enter: 'Entrar',
    signIn: 'Registar-se',
    join: 'Junta-te ao clube e acumula',
    pointsForMoney: '{{1}} {{1|Ponto|Pontos}} Crusto por cada {{0}} em pedidos online.',
    redeemForPizza: 'Troca-os por pizza e muito mais!',
    registerHere: 'Registe-se Aqui',
    logIn: 'Login',
  },
);
