/*
 * Holds the texts of the price proposals in Spanish and Portuguese, with a variant for cr. Several
 * are fragments of one sentence that the dialog joins around an item's name.
 */
import { ownTexts } from '@translations/tables';

/**
 * The spaces at the edges of the title fragments are part of the text, since nothing is added when
 * they are joined: 'Agrega ' + name + ' gratis y desbloquea una promoción.' The two spaces that
 * open save separate it from the price before it. {{0}} stands for item names in the combo
 * messages and for a formatted amount elsewhere. The cr entries change the verb forms and must
 * keep the same edge spaces.
 */
export const strings = ownTexts(
  {
    addToCart: '+ Añadir al carrito',
    close: 'NO, GRACIAS',
    comboDetectedTitle: '¡Desbloqueaste una promoción!',
    comboDetectedMessage:
      'Cambiamos los siguientes productos por una promoción que te hará un descuento: {{0}}',
    combosDetectedTitle: '¡Desbloqueaste varias promociones!',
    combosDetectedMessage:
      'Cambiamos los siguientes productos por varias promociones que te harán un descuento: {{0}}',
    offerCompletionsTitleBeggining: 'Agrega ',
    offerCompletionsTitleEnd: ' por solo {{0}} más y desbloquea una promoción.',
    offerCompletionsTitleEndFree: ' gratis y desbloquea una promoción.',
    appliedPromosTitle: 'Por solo {{0}} agrega ',
    appliedPromosTitleEnd: ' y modifica tu pedido a una promoción',
    save: '  Ahórrate {{0}}',
    noCoupons: 'Al aceptar, se invalida el uso de cupones.',
  },
  {
    addToCart: '+ Adicionar ao carrinho',
    close: 'NÃO, OBRIGADO',
    comboDetectedTitle: 'Você desbloqueou uma promoção!',
    comboDetectedMessage: 'Trocamos os seguintes produtos por uma promoção que lhe dará um desconto: {{0}}',
    combosDetectedTitle: 'Você desbloqueou várias promoções!',
    combosDetectedMessage:
      'Trocamos os seguintes produtos por várias promoções que lhe darão um desconto: {{0}}',
    offerCompletionsTitleBeggining: 'Adicione ',
    offerCompletionsTitleEnd: ' por apenas mais {{0}} e desbloqueie uma promoção.',
    offerCompletionsTitleEndFree: ' de graça e desbloqueie uma promoção.',
    appliedPromosTitle: 'Por apenas {{0}} adicione ',
    appliedPromosTitleEnd: ' e altere o seu pedido para uma promoção',
    save: '  Poupe {{0}}',
    noCoupons: 'Ao aceitar, o uso de cupões é invalidado.',
  },
  {
    cr: {
      offerCompletionsTitleBeggining: 'Agregá ',
      appliedPromosTitle: 'Por solo {{0}} agregá ',
      appliedPromosTitleEnd: ' y modificá tu pedido a una promoción',
    },
  },
);
