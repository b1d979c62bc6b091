/*
 * Defines the labels of a company's form in Spanish and Portuguese, and exports the one table both
 * as translations and as constants.
 */
import { buildConstants, buildTranslations, spanishAndPortuguese } from '@translations/tables';

/**
 * The third argument holds only the texts that differ under a key: for gt, tradeName is 'Nombre
 * cliente' instead of 'Nombre comercial'. A new label needs an entry in both of the language
 * tables.
 */
const table = spanishAndPortuguese(
  {
    name: 'Nombre o razón social',
    identificationType: 'Tipo de identificación',
    identificationNumber: 'Número de identificación',
    phone: 'Teléfono',
    faxNumber: 'Número de fax',
    tradeName: 'Nombre comercial',
    email: 'Correo',
    active: 'Elegir como principal',
    city: 'Ciudad',
    postcode: 'Código postal',
    textAddress: 'Dirección',
    physicalId: 'Cédula Física',
    legalId: 'Cédula Jurídica',
    nif: 'NIF',
    dimex: 'Dimex',
    nite: 'NITE',
    nit: 'NIT',
    save: 'GUARDAR',
    deleteCompany: 'Eliminar empresa',
    ruc: 'RUC',
  },
  {
    name: 'Nome ou nome da empresa',
    identificationType: 'Tipo de identificação',
    identificationNumber: 'NIF',
    phone: 'Telefone',
    faxNumber: 'Fax',
    tradeName: 'Nome comercial',
    email: 'Correio',
    active: 'Escolha como principal',
    city: 'Cidade',
    postcode: 'Código postal',
    textAddress: 'Direção',
    physicalId: 'ID físico',
    legalId: 'Cédula Jurídica',
    nif: 'NIF',
    dimex: 'Dimex',
    nite: 'NITE',
    nit: 'NIT',
    save: 'SALVE',
    deleteCompany: 'Eliminar empresa',
    ruc: 'RUC',
  },
  {
    gt: {
      tradeName: 'Nombre cliente',
    },
  },
);

/**
 * Both exports use the same table and the same name, 'Company'; change the name in both or in
 * neither.
 */
export default buildTranslations(table, 'Company');
export const strings = buildConstants(table, 'Company');
