/*
 * Spanish and Portuguese words for the whole and each half, with `es` replacing one.
 */
import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  { all: 'Toda', left: 'Izquierda', right: 'Derecha' },
  { all: 'Toda', left: 'Esquerda', right: 'Direita' },
  { es: { all: 'Entera' } },
);
