import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  {
    for: '• Para',
    digitalDelivery: 'Entrega digital. ',
    inMinutes: 'El destinatario recibirá la Gift Card luego de confirmado el pago.',
  },
  {
    for: '• Para',
    digitalDelivery: 'Entrega digital. ',
    inMinutes: 'O destinatário receberá o Gift Card dentro de uns minutos.',
  },
);

export default buildTranslations(table, 'giftcardDescription');
export const strings = buildConstants(table, 'giftcardDescription');
