import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    modifyDescription: 'Personalizar',
    nutritionalInfo: 'Información nutricional de {{0}}',
    calories: 'Calorías ',
    grams: 'Gramos ',
    perPortion: 'p/ trozo: ',
  },
  {
    modifyDescription: 'Personalizar',
    nutritionalInfo: 'Informação nutricional de {{0}}',
    calories: 'Calorias ',
    grams: 'Gramas ',
    perPortion: 'p/ porção: ',
  },
);
