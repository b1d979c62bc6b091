/*
 * Defines the address form's texts in Spanish and Portuguese, including the names of the kinds of
 * address.
 */
import { ownTexts } from '@translations/tables';

/**
 * A key in camel case is read as a function in capitals: missingStreetNumberMsg becomes
 * strings.MISSING_STREET_NUMBER_MSG().
 */
export const strings = ownTexts(
  {
    address: 'Dirección',
    dispatchNotes: 'Nota de despacho',
    apartmentDetails: 'Piso/Oficina',
    addressKind: 'Esta es la dirección de mi:',
    missingStreetNumberMsg: 'Dirección completa requerida',
    home: 'Casa',
    work: 'Trabajo',
    couple: 'Pareja',
    other: 'Otro',
    save: 'Guardar',
  },
  {
    address: 'Morada',
    dispatchNotes: 'Comentários de entrega',
    apartmentDetails: 'Andar/Escritório',
    addressKind: 'Esta é a morada da minha/do meu:',
    missingStreetNumberMsg: 'Morada completa requerida',
    home: 'Casa',
    work: 'Trabalho',
    couple: 'Companheiro/a',
    other: 'Outro',
    save: 'Guardar',
  },
);
