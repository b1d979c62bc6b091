import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    for: '• Para',
    digitalDelivery: 'Entrega digital. ',
    inMinutes: 'El destinatario recibirá la Gift Card luego de confirmado el pago.',
  },
  {
    for: '• Para',
    digitalDelivery: 'Entrega digital. ',
    inMinutes: 'O destinatário receberá a Gift Card dentro de uns minutos.',
  },
);
