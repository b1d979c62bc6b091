/*
 * Holds the Spanish and Portuguese texts of the invitation card. The numbers in double braces are
 * the positions of the caller's arguments: in shareMessage, 0 is the customer's name, 1 the
 * discount and 2 the code.
 */
import { ownTexts } from '@translations/tables';

/**
 * Callers pass the same arguments for both languages, so the positions must mean the same in each.
 * In usedTimes, argument 0 appears twice, as the number and to choose between two word forms.
 */
export const strings = ownTexts(
  {
    title: '¿Te gusta la app?',
    message:
      'Si compartes este código con tus amigos, ellos obtendrán un {{0}}% de descuento en su primera compra utilizando nuestra App y tú ganarás {{1}} Crusto Puntos. ¡Así de fácil!',
    usedTimes: 'Tu código ha sido utilizado {{0}} {{0|vez|veces}}',
    noUsedTimes: 'Tu código no ha sido utilizado todavía',
    shareTitle: '¡Descuento en tu primera compra!',
    shareMessage:
      '¡{{0}} quiere que conozcas Crustova y te regaló un {{1}}% de descuento!\nDescarga la app e ingresa el código \n\n{{2}}\n\n* No aplicable sobre otras promociones\n',
    subtitle: '¡Tu Código!',
    notApplicable: '* No aplicable sobre otras promociones',
  },
  {
    title: 'Você gosta do app?',
    message:
      'Se partilhares este código com os teus amigos, eles terão {{0}}% de desconto no seu primeiro pedido e tu ganharás {{1}} Crusto Pontos. É fácil assim!',
    usedTimes: 'O teu código foi utilizado {{0}} {{0|vez|vezes}}',
    noUsedTimes: 'Seu código ainda não foi usado',
    shareTitle: 'Desconto na sua primeira compra!',
    shareMessage:
      '{{0}} quer que você conheça Crustova e te dá {{1}}% de desconto!\nFaça o download do aplicativo e digite o código \n\n{{2}}\n\n* Não aplicável a outras promoções\n',
    subtitle: 'Seu Código!',
    notApplicable: '* Não aplicável a outras promoções',
  },
);
