/*
 * Names the sides in Spanish and Portuguese; `HALF(1)` gives "Mitad 1".
 */
import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  { half: 'Mitad {{0}}', all: 'Toda' },
  { half: 'Metade {{0}}', all: 'Toda' },
  { es: { all: 'Entera' } },
);
