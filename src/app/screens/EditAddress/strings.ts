import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  { tellUsYourAddress: '¿Dónde quieres pedir hoy?', confirm: 'Confirmar' },
  { tellUsYourAddress: 'Onde você quer encomendar hoje?', confirm: 'Confirmar' },
);
