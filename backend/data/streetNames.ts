/*
 * Supplies the names for the river, avenues and smaller streets of the drawn map, one set for each
 * country. The code is pure data: the `Record` type makes the compiler demand an entry for every
 * `Country`, but it checks neither the length nor the order of the lists. The small arrays spread
 * into each list only break up long lines, and the result is one flat list. So a name can move to
 * another row without effect as long as the overall order stays the same.
 */
import type { Country } from '../../wire/sets';

/**
 * The lists differ in length between countries, so code that reads them can't count on a fixed
 * number. Portugal has 12 avenues and the other countries 14; Guatemala has 32 streets, Panama and
 * Spain 33, and Chile, Costa Rica and Portugal 35. Within a country, no name occurs twice, neither
 * in one list nor across both. A new name should keep to this, or two streets of the same map
 * could not be told apart by name.
 */
interface StreetNames {
  /**
   * The full name, including the word for the kind of water, because that word isn't the same
   * everywhere: 'Río Torres' in Costa Rica, but 'Ribeira de Alcântara' in Portugal. Text that
   * shows the name needs no prefix of its own.
   */
  river: string;
  /** The names of avenues. They alternate between those from west to east and those from north to south. */
  avenues: readonly string[];
  /**
   * Unlike the avenues, these don't alternate strictly. In Costa Rica, 'Calle 17' is directly
   * followed by 'Calle Los Yoses', so the direction of a street can't be read from whether its
   * position is odd or even. For the avenues it can: there, each 'Avenida' of Costa Rica has an
   * even index and each 'Calle' an odd one. One avenue added or removed in the middle would
   * therefore swap the direction of all those after it, while a pair leaves them as they are.
   */
  streets: readonly string[];
}

/** The street names on the drawn map. Streets with a known address have names of their own. */
export const streetNames: Record<Country, StreetNames> = {
  cl: {
    river: 'Río Mapocho',
    avenues: [
      ...['Av. Los Aromos', 'Av. Libertad', 'Av. El Roble', 'Av. San Martín', 'Av. Los Leones'],
      ...['Av. Manuel Rodríguez', 'Av. Las Torres', 'Av. Carrera', 'Av. Los Carrera', 'Av. Grecia'],
      ...['Av. Pedro de Valdivia', 'Av. El Bosque', 'Av. Colón', 'Av. Vitacura'],
    ],
    streets: [
      ...['Los Copihues', 'Los Boldos', 'Lautaro', 'Caupolicán', 'Los Maitenes', 'Arturo Prat', 'Freire'],
      ...['El Canelo', 'Los Espinos', 'Barros Arana', 'Los Quillayes', 'Serrano', 'Las Camelias'],
      ...['Tucapel', 'Los Peumos', 'Sotomayor', 'El Arrayán', 'Condell', 'Las Violetas', 'Galvarino'],
      ...['Los Ulmos', 'Esmeralda', 'Blanco Encalada', 'El Maqui', 'Rengo'],
      ...['Los Alerces', 'Rancagua', 'Los Notros', 'Miraflores', 'Las Hortensias'],
      ...['San Ignacio', 'Los Castaños', 'Eleuterio Ramírez', 'Los Guindos', 'Coquimbo'],
    ],
  },
  cr: {
    river: 'Río Torres',
    avenues: [
      ...['Avenida 10', 'Calle 20', 'Avenida 8', 'Calle 24', 'Avenida 14', 'Calle 28', 'Avenida 18'],
      ...['Calle 32', 'Avenida 22', 'Calle 36', 'Avenida 26', 'Calle 40', 'Avenida 30', 'Calle 44'],
    ],
    streets: [
      ...['Calle 11', 'Avenida 21', 'Calle 13', 'Avenida 23', 'Calle 15', 'Avenida 25', 'Calle 17'],
      ...['Calle Los Yoses', 'Avenida 27', 'Calle 21', 'Calle Siles', 'Avenida 33', 'Calle 25'],
      ...['Calle Ronda', 'Avenida 35', 'Calle 27', 'Calle Los Negritos', 'Avenida 37', 'Calle 29'],
      ...['Calle Real', 'Avenida 39', 'Calle 31', 'Calle El Higuerón', 'Avenida 43', 'Calle 35'],
      ...['Avenida 45', 'Calle 39', 'Avenida 47', 'Calle La Amargura', 'Calle 41'],
      ...['Avenida 49', 'Calle 43', 'Avenida 51', 'Calle 45', 'Avenida 53'],
    ],
  },
  pa: {
    river: 'Río Curundú',
    avenues: [
      ...['Av. Balboa', 'Calle 50', 'Av. Perú', 'Vía Argentina', 'Av. Cuba', 'Vía Porras', 'Av. México'],
      ...['Av. Federico Boyd', 'Av. Justo Arosemena', 'Vía Israel', 'Av. Samuel Lewis', 'Vía Cincuentenario'],
      ...['Av. Nacional', 'Av. Manuel Espinosa Batista'],
    ],
    streets: [
      ...['Calle Uruguay', 'Calle 43', 'Calle Colombia', 'Calle 47', 'Calle Venezuela', 'Calle 51 Este'],
      ...[
        'Calle Ricardo Arias',
        'Calle 53',
        'Calle Elvira Méndez',
        'Calle 56',
        'Calle Aquilino de la Guardia',
      ],
      ...['Calle 58', 'Calle Beatriz Cabal', 'Calle 61', 'Calle Las Orquídeas', 'Calle 64', 'Calle Guayacán'],
      ...['Calle 66', 'Calle Los Robles', 'Calle 68', 'Calle El Corotú', 'Calle 71', 'Calle Los Mangos'],
      ...['Calle 73', 'Calle Las Magnolias', 'Calle 75', 'Calle Harry Eno', 'Calle 77'],
      ...['Calle Alberto Navarro', 'Calle 79', 'Calle Heliodoro Patiño', 'Calle 81', 'Calle Los Almendros'],
    ],
  },
  gt: {
    river: 'Río Las Vacas',
    avenues: [
      ...['12 Calle', '10a Avenida', '14 Calle', '3a Avenida', '20 Calle', 'Avenida La Reforma'],
      ...['24 Calle', 'Avenida Las Américas', '26 Calle', '12 Avenida', 'Diagonal 6', 'Avenida Petapa'],
      ...['Calzada La Paz', 'Avenida Bolívar'],
    ],
    streets: [
      ...['1a Calle', '8a Avenida', '3a Calle', 'Callejón del Fino', '5a Calle', '13 Avenida', '6a Calle'],
      ...['14 Avenida', '8a Calle', '17 Avenida', '9a Calle', 'Callejón Del Manchén', '10a Calle'],
      ...['18 Avenida', '17 Calle', '19 Avenida', '19 Calle', 'Vía 3', 'Ruta 2', 'Vía 7', 'Ruta 4', 'Vía 9'],
      ...['15 Calle', '22 Avenida', '21 Calle', '23 Avenida', '23 Calle'],
      ...['Ruta 6', '24 Avenida', '25 Calle', 'Vía 1', '25 Avenida'],
    ],
  },
  es: {
    river: 'Río Manzanares',
    avenues: [
      ...['Calle de Alcalá', 'Paseo del Prado', 'Calle de Goya', 'Calle de Serrano', 'Calle de Atocha'],
      ...[
        'Calle de Toledo',
        'Gran Vía',
        'Calle de Fuencarral',
        'Calle de Velázquez',
        'Paseo de la Castellana',
      ],
      ...['Calle de Segovia', 'Calle de Embajadores', 'Calle de la Princesa', 'Calle de Bailén'],
    ],
    streets: [
      ...['Calle del Olmo', 'Calle de la Luna', 'Calle del Pez', 'Calle del Sol', 'Calle de la Cruz'],
      ...[
        'Calle del Prado',
        'Calle de las Huertas',
        'Calle del León',
        'Calle del Amparo',
        'Calle de la Palma',
      ],
      ...['Calle del Barco', 'Calle de la Rosa', 'Calle del Almendro', 'Calle del Limón', 'Calle del Espejo'],
      ...['Calle de la Paz', 'Calle del Carmen', 'Calle de la Sal', 'Calle del Molino', 'Calle del Nuncio'],
      ...['Calle del Reloj', 'Calle de la Madera', 'Calle de la Cabeza'],
      ...[
        'Calle del Arenal',
        'Calle de la Cebada',
        'Calle del Ave María',
        'Calle de las Fuentes',
        'Calle del Desengaño',
      ],
      ...[
        'Calle de la Ballesta',
        'Calle del Tesoro',
        'Calle de los Libreros',
        'Calle del Mesón de Paredes',
        'Calle de la Escalinata',
      ],
    ],
  },
  pt: {
    river: 'Ribeira de Alcântara',
    avenues: [
      ...['Avenida da Liberdade', 'Rua da Prata', 'Avenida Almirante Reis', 'Rua do Ouro'],
      ...['Avenida de Roma', 'Rua da Palma', 'Avenida Infante Santo', 'Rua da Escola Politécnica'],
      ...['Avenida 24 de Julho', 'Rua de São Bento', 'Avenida do Brasil', 'Rua Dom Pedro V'],
    ],
    streets: [
      ...['Rua do Sol', 'Rua da Rosa', 'Travessa da Palmeira', 'Rua das Flores', 'Rua do Salitre'],
      ...['Rua da Saudade', 'Rua da Barroca', 'Travessa do Fala-Só', 'Rua das Gáveas', 'Rua da Bica'],
      ...['Rua do Século', 'Calçada do Combro', 'Rua dos Remédios', 'Beco do Carneiro', 'Rua da Emenda'],
      ...['Rua do Loreto', 'Calçada da Glória', 'Rua da Atalaia', 'Rua do Passadiço', 'Rua da Esperança'],
      ...['Rua da Madalena', 'Rua dos Anjos', 'Rua do Telhal', 'Rua de Santa Marta', 'Rua dos Fanqueiros'],
      ...[
        'Calçada do Desterro',
        'Rua do Benformoso',
        'Rua das Janelas Verdes',
        'Travessa do Convento',
        'Rua do Possolo',
      ],
      ...[
        'Rua Maria da Fonte',
        'Rua do Arco do Cego',
        'Rua da Imprensa',
        'Beco da Lapa',
        'Rua do Poço dos Negros',
      ],
    ],
  },
};
