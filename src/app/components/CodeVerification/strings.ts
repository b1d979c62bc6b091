/*
 * Holds the Spanish and Portuguese texts around the code field, where `didntArrive` is read as
 * `DIDNT_ARRIVE()`.
 */
import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    didntArrive: 'No me llegó',
    send: 'Enviar',
    sentEmail: 'Código enviado. Si no te llega, espera unos minutos e intenta nuevamente.',
  },
  {
    didntArrive: 'Não me chegou',
    send: 'Enviar',
    sentEmail: 'Código enviado. Se não te chegar espera uns minutos e volta a tentar',
  },
);
