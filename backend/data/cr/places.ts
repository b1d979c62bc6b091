/*
 * Holds the place names and addresses of `cr` under the same keys as those of `cl`, so that code
 * can ask for a store or an address by its role in whichever country it serves. The roles, such as
 * `closedToday` or `outOfReach`, are only keys here; no opening hours or distances are stored
 * beside them.
 */
import type { Places } from '../local';

/**
 * Numbers are strings, since they are only joined to the street: `near8` becomes "Calle 7 418",
 * without a comma. Any further part after the number would be taken by `addressesOf` as a district
 * and put before the city. `publicSpaces` have descriptions of the way instead of numbers, so
 * their addresses can't be split into street and number.
 */
export const places: Places = {
  city: 'San José',
  country: 'Costa Rica',
  commaBeforeNumber: false,
  phones: '+506222345',
  stores: {
    centre: { name: 'San José Centro', address: ['Avenida 10', '725'] },
    lateNight: { name: 'Barrio Tournón', address: ['Calle 3', '215'] },
    aroundTheClock: { name: 'Guadalupe 24 Horas', address: ['Avenida 41', '1890'] },
    closedToday: { name: 'Sabana Norte', address: ['Calle 42', '612'] },
    closedNothingLater: { name: 'La Uruca', address: ['Avenida 31', '3410'] },
    deliveryOnly: { name: 'Cocina Tibás', address: ['Avenida 57', '127'] },
    pickUpOnly: { name: 'Barrio Escalante', address: ['Calle 33', '85'] },
    partnerOne: { name: 'Heredia Sur', address: ['Calle 12', '560'] },
    partnerTwo: { name: 'Moravia', address: ['Avenida 63', '541'] },
    partnerThree: { name: 'Santo Domingo', address: ['Calle 5', '725'] },
    partnerFour: { name: 'Heredia Centro', address: ['Avenida 2', '88'] },
  },
  publicSpaces: {
    square: {
      name: 'Plaza Norte',
      address: 'Avenida 7, 25 metros norte del quiosco',
      instructions: 'Junto a la fuente',
    },
    carPark: {
      name: 'Parqueo Plaza del Este',
      address: 'Calle 19, contiguo al supermercado',
      instructions: 'Espacios 12 al 16, con las luces de parqueo encendidas',
    },
    park: {
      name: 'Parque La Sabana',
      address: 'Calle 42, costado este del lago',
      instructions: 'En la entrada principal',
    },
    station: {
      name: 'Estación del Tren',
      address: 'Avenida 3, frente al parque',
      instructions: 'Frente a la boletería',
    },
  },
  addresses: {
    near7: ['Avenida Central', '100'],
    near8: ['Calle 7', '418'],
    near10: ['Calle 50', '293'],
    near11: ['Avenida 29', '57'],
    near12: ['Calle 1', '1302'],
    near14: ['Calle 16', '233'],
    near15: ['Avenida 67', '412'],
    near16: ['Calle 9', '690'],
    near17: ['Avenida 6', '812'],
    withoutNumber: ['Paseo de los Malinches'],
    betweenStores: ['Avenida 13', '754'],
    outOfReach: ['Camino Lejano', '999'],
  },
};
