import { ownTexts } from '@translations/tables';

const entered = { directionWrong: 'No encontramos locales cercanos a la dirección ingresada' };

export const strings = ownTexts(
  {
    pickUpOrDelivery: '¿Dónde quieres pedir hoy?',
    modifyLocation: 'Modificar',
    confirmAndContinue: 'Confirmar',
    directionWrong: 'No encontramos locales cercanos a la dirección introducida',
    modifyBtn: 'Modificar dirección',
  },
  {
    pickUpOrDelivery: 'Onde vai encomendar hoje?',
    modifyLocation: 'Modificar',
    confirmAndContinue: 'Confirmar',
    directionWrong: 'Não encontramos locais próximos à morada indicada',
    modifyBtn: 'Modificar morada',
  },
  { pa: entered, gt: entered, cr: entered },
);
