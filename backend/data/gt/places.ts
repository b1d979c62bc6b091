/*
 * Holds the place names, addresses and phone prefix for Guatemala as plain data, in the same shape
 * as the other countries' places, and reaches callers as the places property of the country's
 * entry in locals.ts.
 */
import type { Places } from '../local';

/**
 * Numbers are strings because they are written like "10-44", which as a number would be a
 * subtraction. With commaBeforeNumber false, the centre's address has no comma between "9a
 * Avenida" and "10-44". The commas in the public spaces' addresses don't contradict this, since
 * they stand before the zone and those strings are already complete. The pair in withoutNumber has
 * a street only, so code that reads known addresses has to cope with a missing number.
 */
export const places: Places = {
  city: 'Ciudad de Guatemala',
  country: 'Guatemala',
  commaBeforeNumber: false,
  phones: '+502222345',
  stores: {
    centre: { name: 'Zona 1 Centro', address: ['9a Avenida', '10-44'] },
    lateNight: { name: 'Zona 2', address: ['Avenida Simeón Cañas', '9-45'] },
    aroundTheClock: { name: 'Calle Martí 24 Horas', address: ['Calle Martí', '18-90'] },
    closedToday: { name: 'Zona 7', address: ['Calzada San Juan', '6-12'] },
    closedNothingLater: { name: 'Calzada Roosevelt', address: ['Calzada Roosevelt', '34-10'] },
    deliveryOnly: { name: 'Cocina Zona 6', address: ['15 Avenida', '12-77'] },
    pickUpOnly: { name: 'Cuatro Grados', address: ['Vía 5', '1-85'] },
    partnerOne: { name: 'Mixco', address: ['Bulevar El Naranjo', '25-60'] },
    partnerTwo: { name: 'Zona 18', address: ['Ruta al Atlántico', '5-41'] },
    partnerThree: { name: 'Chinautla', address: ['Calle Real', '7-25'] },
    partnerFour: { name: 'San Cristóbal', address: ['Bulevar Sur', '8-80'] },
  },
  publicSpaces: {
    square: { name: 'Plaza Norte', address: '5a Calle 8-01, Zona 1', instructions: 'Junto a la fuente' },
    carPark: {
      name: 'Parqueo Plaza del Sol',
      address: '3a Avenida 10-20, Zona 2',
      instructions: 'Parqueos 12 al 16, con las luces intermitentes encendidas',
    },
    park: {
      name: 'Parque de la Industria',
      address: '8a Calle 2-33, Zona 9',
      instructions: 'En la entrada principal',
    },
    station: {
      name: 'Estación Transmetro',
      address: '18 Calle 9-10, Zona 1',
      instructions: 'Frente a la taquilla',
    },
  },
  addresses: {
    near7: ['6a Avenida', '1-20'],
    near8: ['11 Avenida', '4-18'],
    near10: ['13 Calle', '29-30'],
    near11: ['7a Calle', '35-07'],
    near12: ['16 Avenida', '13-02'],
    near14: ['4a Avenida', '2-33'],
    near15: ['21 Avenida', '4-12'],
    near16: ['2a Calle', '6-90'],
    near17: ['9a Avenida', '8-12'],
    withoutNumber: ['Paseo Las Jacarandas'],
    betweenStores: ['7a Avenida', '7-54'],
    outOfReach: ['Camino Lejano', '999'],
  },
};
