import { ownTexts } from '@translations/tables';

export const strings = ownTexts(
  {
    hello: 'Hola {{0}},',
    tellUsYourAddress: '¿Dónde quieres pedir hoy?',
  },
  {
    hello: 'Olá {{0}},',
    tellUsYourAddress: 'Onde você quer encomendar hoje?',
  },
);
