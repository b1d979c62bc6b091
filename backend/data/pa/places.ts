/*
 * Gives the Panamanian names and addresses of the sample stores, public spaces and customers'
 * homes. It holds texts only, filed under keys that describe the role of a place, such as
 * `closedToday`. Other data refers to places by these keys, as people.ts does with `near7`, so a
 * text can change freely but a key can't.
 */
import type { Places } from '../local';

/**
 * An address is a list with the street first and the number second, both as texts. `withoutNumber`
 * has only a street, so code that reads the number must cope with its absence. people.ts joins the
 * parts of `centre` with a space, which gives 'Vía España 480'.
 */
export const places: Places = {
  city: 'Ciudad de Panamá',
  country: 'Panamá',
  commaBeforeNumber: false,
  phones: '+50721234',
  stores: {
    centre: { name: 'Vía España', address: ['Vía España', '480'] },
    lateNight: { name: 'El Dorado', address: ['Av. Ricardo J. Alfaro', '2145'] },
    aroundTheClock: { name: 'Vía Brasil 24 Horas', address: ['Vía Brasil', '189'] },
    closedToday: { name: 'Albrook', address: ['Av. Omar Torrijos', '612'] },
    closedNothingLater: { name: 'Ancón', address: ['Calle Culebra', '341'] },
    deliveryOnly: { name: 'Cocina Betania', address: ['Av. La Paz', '127'] },
    pickUpOnly: { name: 'El Cangrejo', address: ['Calle Eusebio A. Morales', '85'] },
    partnerOne: { name: 'Ciudad del Saber', address: ['Av. Vicente Bonilla', '560'] },
    partnerTwo: { name: 'San Miguelito', address: ['Av. Rufina Alfaro', '541'] },
    partnerThree: { name: 'Condado del Rey', address: ['Av. Centenario', '725'] },
    partnerFour: { name: 'Las Cumbres', address: ['Av. Transístmica', '8800'] },
  },
  publicSpaces: {
    square: { name: 'Plaza Norte', address: 'Calle 50 Este', instructions: 'Junto a la fuente' },
    carPark: {
      name: 'Estacionamientos Plaza Bonita',
      address: 'Av. Simón Bolívar',
      instructions: 'Puestos 12 al 16, con las intermitentes encendidas',
    },
    park: { name: 'Parque Omar', address: 'Av. Belisario Porras', instructions: 'En la entrada principal' },
    station: {
      name: 'Metro Iglesia del Carmen',
      address: 'Vía España',
      instructions: 'Frente a la boletería',
    },
  },
  addresses: {
    near7: ['Vía España', '100'],
    near8: ['Calle 74 Oeste', '18'],
    near10: ['Av. Canfield', '293'],
    near11: ['Calle Jorge Bolívar Alemán', '57'],
    near12: ['Calle Los Laureles', '132'],
    near14: ['Calle Gustavo Lara', '233'],
    near15: ['Calle Principal de Cerro Viento', '412'],
    near16: ['Calle Condado Real', '69'],
    near17: ['Calle Los Guayacanes', '81'],
    withoutNumber: ['Paseo Las Acacias'],
    betweenStores: ['Vía Fernández de Córdoba', '754'],
    outOfReach: ['Camino Lejano', '999'],
  },
};
