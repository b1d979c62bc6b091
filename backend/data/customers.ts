/*
 * Holds what differs between countries about customers: sample names, the form of mobile numbers
 * and the company numbers for bills. The customers' keys are the same in every country, but
 * `satisfies` only checks that each country is there with texts, so a key left out in one country
 * isn't reported here. A mobile number is `start` followed by `digits` more digits: in `pa`,
 * `+5076` and seven others, which makes eight after the calling code `+507`.
 */
import type { Country } from '../../wire/sets';

/** The sample customers' names in each country. */
export const customerNames = {
  cl: {
    ana: 'Ana Rojas',
    beto: 'Beto Muñoz',
    carla: 'Carla Soto',
    sol: 'Sol Fuentes',
    nuevo: 'Nicolás Vera',
    clave: 'Claudia Pizarro',
    antiguo: 'Antonio Lagos',
    leo: 'Leo Díaz',
  },
  cr: {
    ana: 'Ana Jiménez',
    beto: 'Beto Vargas',
    carla: 'Carla Solano',
    sol: 'Sol Chacón',
    nuevo: 'Nicolás Brenes',
    clave: 'Claudia Quesada',
    antiguo: 'Antonio Mora',
    leo: 'Leo Alfaro',
  },
  pa: {
    ana: 'Ana Batista',
    beto: 'Beto Castillo',
    carla: 'Carla Moreno',
    sol: 'Sol Quintero',
    nuevo: 'Nicolás Arosemena',
    clave: 'Claudia De León',
    antiguo: 'Antonio Barría',
    leo: 'Leo Him',
  },
  gt: {
    ana: 'Ana Morales',
    beto: 'Beto López',
    carla: 'Carla Castañeda',
    sol: 'Sol Barrios',
    nuevo: 'Nicolás Ajú',
    clave: 'Claudia Monterroso',
    antiguo: 'Antonio Recinos',
    leo: 'Leo Tzoc',
  },
  es: {
    ana: 'Ana García',
    beto: 'Beto Serrano',
    carla: 'Carla Navarro',
    sol: 'Sol Ibáñez',
    nuevo: 'Nicolás Vidal',
    clave: 'Claudia Ferrer',
    antiguo: 'Antonio Prieto',
    leo: 'Leo Domínguez',
  },
  pt: {
    ana: 'Ana Ferreira',
    beto: 'Beto Carvalho',
    carla: 'Carla Martins',
    sol: 'Sol Pereira',
    nuevo: 'Nuno Teixeira',
    clave: 'Cláudia Lopes',
    antiguo: 'António Matos',
    leo: 'Leo Antunes',
  },
} as const satisfies Record<Country, Record<string, string>>;

/** The first digits of mobile numbers, and how many digits follow. */
export const mobileNumbers: Record<Country, { start: string; digits: number }> = {
  cl: { start: '+569', digits: 8 },
  cr: { start: '+5068', digits: 7 },
  pa: { start: '+5076', digits: 7 },
  gt: { start: '+5025', digits: 7 },
  es: { start: '+346', digits: 8 },
  pt: { start: '+3519', digits: 8 },
};

/**
 * `cl` and `es` have no entry in the partial record below, so a lookup can give `undefined`, which
 * callers have to handle.
 */
interface CompanyNumbers {
  /** The kinds of number that identify a company on a bill. */
  types: readonly string[];
  /**
   * `type` is one of the entry's own `types`, as with NIT in `gt`. Both are plain strings, so the
   * compiler doesn't check this.
   */
  sample: { name: string; type: string; number: string };
}

/** The countries in which companies receive electronic bills. */
export const companyNumbers: Partial<Record<Country, CompanyNumbers>> = {
  cr: {
    types: ['Cédula Física', 'Cédula Jurídica', 'Dimex', 'NITE'],
    sample: { name: 'Café del Valle S. A.', type: 'Cédula Jurídica', number: '3101123456' },
  },
  pa: { types: ['RUC'], sample: { name: 'Istmo Diseño, S. A.', type: 'RUC', number: '155612345-2-2015' } },
  gt: { types: ['NIT'], sample: { name: 'Firma SA', type: 'NIT', number: '1234567-9' } },
  pt: { types: ['NIF'], sample: { name: 'Azulejo & Filhos, Lda.', type: 'NIF', number: '501234560' } },
};
