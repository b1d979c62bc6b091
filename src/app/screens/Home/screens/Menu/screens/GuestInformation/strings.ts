/*
 * Defines the texts that ask a guest for an email, a name and a phone before ordering, in Spanish
 * and Portuguese.
 */
import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

const table = spanishAndPortuguese(
  {
    email: 'Email',
    name: 'Nombre',
    phone: 'Teléfono',
    continue: 'CONTINUAR',
    description: 'Necesitamos tus datos para realizar el pedido',
  },
  {
    email: 'Email',
    name: 'Nome',
    phone: 'Telefone',
    continue: 'CONTINUAR',
    description: 'Necessitamos dos teus dados para efectuar o pedido',
  },
);

/**
 * The name must stay the same in both exports.
 */
export default buildTranslations(table, 'guestInformation');
export const strings = buildConstants(table, 'guestInformation');
