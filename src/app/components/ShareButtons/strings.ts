import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  { shareError: 'Hubo un problema al compartir tu código, intenta de nuevo.' },
  { shareError: 'Ocorreu um problema ao compartilhar seu código, tente novamente.' },
);
