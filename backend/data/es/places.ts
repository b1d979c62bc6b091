/*
 * Holds the place names, addresses and phone prefix for Spain as plain data. The table in
 * locals.ts spreads this module into the country's entry, so the export has to keep the name
 * places to be found there. Stores and known addresses are pairs of street and number, while a
 * public space has its address as one finished string.
 */
import type { Places } from '../local';

/**
 * The type demands every store, public space and address key except example, so a key added to the
 * structure doesn't compile until it has a place here. The pairs carry no comma of their own: with
 * commaBeforeNumber true, Calle Mayor and 10 read "Calle Mayor, 10", the form already written out
 * for the public spaces. A known address may lack its number, as withoutNumber does, but a store
 * may not.
 */
export const places: Places = {
  city: 'Madrid',
  country: 'España',
  commaBeforeNumber: true,
  phones: '+349123456',
  stores: {
    centre: { name: 'Madrid Centro', address: ['Calle de Atocha', '34'] },
    lateNight: { name: 'Cuatro Caminos', address: ['Calle de Bravo Murillo', '145'] },
    aroundTheClock: { name: 'Avenida de América 24 h', address: ['Calle de Cartagena', '89'] },
    closedToday: { name: 'Casa de Campo', address: ['Paseo de Extremadura', '61'] },
    closedNothingLater: { name: 'Ciudad Universitaria', address: ['Avenida de la Victoria', '34'] },
    deliveryOnly: { name: 'Cocina Tetuán', address: ['Calle de Sor Ángela de la Cruz', '27'] },
    pickUpOnly: { name: 'Chueca', address: ['Calle de Hortaleza', '85'] },
    partnerOne: { name: 'Peñagrande', address: ['Calle de Isla de Java', '56'] },
    partnerTwo: { name: 'Chamartín', address: ['Calle de López de Hoyos', '341'] },
    partnerThree: { name: 'Las Tablas', address: ['Calle del Palas de Rey', '25'] },
    partnerFour: { name: 'Montecarmelo', address: ['Avenida del Monasterio de Silos', '38'] },
  },
  publicSpaces: {
    square: { name: 'Plaza Norte', address: 'Plaza Norte, 1', instructions: 'Junto a la fuente' },
    carPark: {
      name: 'Aparcamiento Mercado de la Vega',
      address: 'Calle de Fernando el Católico, 20',
      instructions: 'Plazas 12 a 16, con los intermitentes puestos',
    },
    park: {
      name: 'Parque del Lago',
      address: 'Paseo de la Puerta del Ángel, 4',
      instructions: 'En la entrada principal',
    },
    station: {
      name: 'Metro Alonso Martínez',
      address: 'Plaza de Santa Bárbara, 8',
      instructions: 'Frente a las taquillas',
    },
  },
  addresses: {
    near7: ['Calle Mayor', '10'],
    near8: ['Calle de Santa Engracia', '118'],
    near10: ['Calle de Sepúlveda', '93'],
    near11: ['Calle de Isaac Peral', '57'],
    near12: ['Calle de Orense', '32'],
    near14: ['Calle de Ginzo de Limia', '23'],
    near15: ['Calle de Arturo Soria', '212'],
    near16: ['Avenida del Camino de Santiago', '19'],
    near17: ['Calle del Monasterio de Oseira', '12'],
    withoutNumber: ['Paseo de los Almendros'],
    betweenStores: ['Calle de San Bernardo', '75'],
    outOfReach: ['Camino Lejano', '999'],
  },
};
