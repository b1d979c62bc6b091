/*
 * Defines the texts of an invitation to join the club and choose a password, in Spanish and
 * Portuguese, with a shorter name for the points under two keys.
 */
import { ownTexts } from '@translations/tables';

/**
 * Some texts are pieces of a sentence, so their spaces at the start or end must stay: 'Acumula '
 * needs one before 'Crusto Puntos'.
 */
export const strings = ownTexts(
  {
    title: '¡Únete al club!',
    accumulate: 'Acumula ',
    crustoPoints: 'Crusto Puntos',
    redeemForFood: ' para canjear por comida, guarda tus direcciones y más!',
    password: 'Contraseña',
    description: 'Con tu compra actual acumulas ',
    confirm: 'Confirmar',
    goToOrders: 'Saltar e ir a mi pedido',
  },
  {
    title: 'Junta-te ao clube!',
    accumulate: 'Acumula ',
    crustoPoints: 'Pontos Crusto',
    redeemForFood: ' para trocar por pizzas, guarda as tuas moradas e muito mais!',
    password: 'Palavra-chave',
    description: 'Com a tua compra acumulas ',
    confirm: 'Confirmar',
    goToOrders: 'Passar à frente e ir para meu pedido',
  },
  {
    cl: {
      crustoPoints: 'Crusto Ptos',
    },
    es: {
      crustoPoints: 'Crusto Ptos',
    },
  },
);
