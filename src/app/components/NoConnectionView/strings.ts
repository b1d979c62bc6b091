/*
 * Holds the texts of the connection message, Spanish first, then Portuguese.
 */
import { ownTexts } from '@translations/tables';

/**
 * Both tables need the same keys; tryAgain is read as strings.TRY_AGAIN().
 */
export const strings = ownTexts(
  {
    noConnection: 'Sin conexión',
    descriptionNoConnection: 'Para mostrarte el menú necesitamos tener conexión a internet',
    tryAgain: 'Intentar nuevamente',
  },
  {
    noConnection: 'Sem ligação',
    descriptionNoConnection:
      'Para que te possamos mostrar o menu necessitamos que haja uma ligação à internet',
    tryAgain: 'Voltar a tentar',
  },
);
