import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  {
    noConnection: 'Sin conexión',
    descriptionNoConnection: 'Para mostrarte el menú necesitamos tener conexión a internet',
    tryAgain: 'Intentar nuevamente',
  },
  {
    noConnection: 'Sem ligação',
    descriptionNoConnection:
      'Para que te possamos mostrar o Menú necessitamos que haja uma ligação á internet',
    tryAgain: 'Voltar a tentar',
  },
);

export default buildTranslations(table, 'noConnection');
export const strings = buildConstants(table, 'noConnection');
