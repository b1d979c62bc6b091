import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  { all: 'Toda', left: 'Izquierda', right: 'Derecha' },
  { all: 'Toda', left: 'Esquerda', right: 'Direita' },
  { es: { all: 'Entera' } },
);

export default buildTranslations(table, 'ingredientSides');
export const strings = buildConstants(table, 'ingredientSides');
