/*
 * Holds the texts of the card form in Spanish, in Portuguese and in variants for single countries.
 * The form reads them through functions named after the keys, as in strings.CARD_NUMBER_TITLE()
 * for cardNumberTitle.
 */
import { ownTexts } from '@translations/tables';

/**
 * The brands named in cardNotAllowed differ: the first table includes American Express, while the
 * Portuguese one, cl and es exclude it. A change in accepted brands therefore touches up to four
 * entries.
 */
export const strings = ownTexts(
  {
    title: 'Agregar Tarjeta',
    cardNumberTitle: 'Número en la tarjeta',
    cardNumber: '1234 1234 1234 1234',
    expirationDateTitle: 'Vencimiento',
    expirationDate: 'mm/yy',
    codeTitle: 'Código de seguridad (CVC)',
    invalidExpirationDate: 'La tarjeta está vencida o la fecha no es válida',
    accept: 'Guardar',
    deny: 'Cerrar',
    cardNotAllowed: '* Aceptamos tarjetas de crédito o débito Visa, Mastercard o American Express',
  },
  {
    title: 'Adicionar cartão',
    cardNumberTitle: 'Número do cartão',
    cardNumber: '1234 1234 1234 1234',
    expirationDateTitle: 'Expiração',
    expirationDate: 'mmyy',
    codeTitle: 'Código de segurança (CVC)',
    invalidExpirationDate: 'O cartão expirou ou a data não é válida',
    accept: 'Guardar',
    deny: 'Fechar',
    cardNotAllowed:
      'Aceitamos cartões de crédito ou débito Visa ou Mastercard. No momento não aceitamos American Express em pagamentos online.',
  },
  {
    cl: {
      expirationDate: 'mmyy',
      cardNotAllowed:
        'Aceptamos tarjetas de crédito o débito Visa o Mastercard. Por el momento no aceptamos American Express en Pago Online.',
    },
    es: {
      expirationDate: 'mmyy',
      cardNotAllowed:
        'Aceptamos tarjetas de crédito o débito Visa o Mastercard. Por el momento no aceptamos American Express en Pago Online.',
    },
  },
);
