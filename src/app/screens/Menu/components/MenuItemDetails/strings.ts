import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    add: 'Agregar {{0}}',
    modifyDescription: 'Personalizar',
    nutritionalInfo: 'Información nutricional de {{0}}',
    calories: 'Calorías ',
    grams: 'Gramos ',
    perPortion: 'p/ trozo: ',
  },
  {
    add: 'Adicionar {{0}}',
    modifyDescription: 'Personalizar',
    nutritionalInfo: 'Informação nutricional de {{0}}',
    calories: 'Calorias ',
    grams: 'Gramas ',
    perPortion: 'p/ porção: ',
  },
);
