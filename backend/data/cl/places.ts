/*
 * Holds the place names and addresses of `cl`: its stores, its public spaces and the addresses
 * that the search knows. These are words only; `addressesOf` takes the coordinates from the
 * structure of places by the same keys, so a new street name here doesn't move an address.
 */
import type { Places } from '../local';

/**
 * Addresses are pairs of street and number, except in `publicSpaces`, where they are finished
 * texts. As `commaBeforeNumber` is false, `near7` becomes "Av. Principal 100", and in full "Av.
 * Principal 100, Santiago, Chile". `withoutNumber` has no second part, so its text is the street
 * alone. An `example` entry isn't needed: `addressesOf` adds it.
 */
export const places: Places = {
  city: 'Santiago',
  country: 'Chile',
  commaBeforeNumber: false,
  phones: '+562212345',
  stores: {
    centre: { name: 'Centro', address: ['Calle Merced', '820'] },
    lateNight: { name: 'Barrio Norte', address: ['Av. Independencia', '2145'] },
    aroundTheClock: { name: 'Terminal 24 Horas', address: ['Av. El Salto', '1890'] },
    closedToday: { name: 'Parque Poniente', address: ['Av. Matucana', '612'] },
    closedNothingLater: { name: 'Plaza Renca', address: ['Av. Domingo Santa María', '3410'] },
    deliveryOnly: { name: 'Cocina Conchalí', address: ['Av. Dorsal', '1277'] },
    pickUpOnly: { name: 'Bellavista', address: ['Pío Nono', '185'] },
    partnerOne: { name: 'Quilicura', address: ['Av. Manuel Antonio Matta', '560'] },
    partnerTwo: { name: 'Huechuraba', address: ['Av. Recoleta', '5410'] },
    partnerThree: { name: 'Ciudad Empresarial', address: ['Av. Del Valle', '725'] },
    partnerFour: { name: 'Lampa', address: ['Av. Lo Marcoleta', '88'] },
  },
  publicSpaces: {
    square: { name: 'Plaza Norte', address: 'Plaza Norte 1', instructions: 'Junto a la fuente' },
    carPark: {
      name: 'Estacionamiento Mall del Río',
      address: 'Av. Santa María 1020',
      instructions: 'Calzos 12 al 16, con las luces intermitentes encendidas',
    },
    park: {
      name: 'Parque Las Araucarias',
      address: 'Av. Portales 430',
      instructions: 'En la entrada principal',
    },
    station: {
      name: 'Metro Cerro Blanco',
      address: 'Av. Recoleta 1150',
      instructions: 'Frente a la boletería',
    },
  },
  addresses: {
    near7: ['Av. Principal', '100'],
    near8: ['Calle Maruri', '418'],
    near10: ['Calle Compañía', '2930'],
    near11: ['Pasaje Los Aromos', '57'],
    near12: ['Calle Las Canteras', '1302'],
    near14: ['Calle Los Cactus', '233'],
    near15: ['Av. Pedro Fontova', '4120'],
    near16: ['Camino La Pirámide', '690'],
    near17: ['Calle Sargento Aldea', '812'],
    withoutNumber: ['Paseo Los Naranjos'],
    betweenStores: ['Av. La Paz', '754'],
    outOfReach: ['Camino Lejano', '999'],
  },
};
