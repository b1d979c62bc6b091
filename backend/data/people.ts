/*
 * Creates the people with whom a country's backend starts, and everything they own. `peopleOf`
 * collects users, saved addresses, cards, companies and used coupons in separate lists, which are
 * linked only by `user_id`. Names, phone numbers and prices come from the country's data, while
 * ids are the same in every country. Dates of points and subscriptions are counted back from
 * `now`, so that they don't age. Ids that are mentioned in two places, such as `address_id`, have
 * to be kept equal by hand.
 */
import type { Country } from '../../wire/sets';
import type { Company, SavedAddress } from '../../wire/users';
import { roundMoney } from '../rules/money';
import { createUser, type People, type UsedCoupon, type User } from '../state/people';
import { addressesOf } from './addresses';
import { countryFacts } from './countries';
import { companyNumbers, customerNames, mobileNumbers } from './customers';
import { locals } from './locals';
import type { AddressKey } from './structure/places';

/**
 * The three excluded keys have customer names but no user here. The other keys also serve as the
 * email's first part and, in capitals, as the invitation code: `ana` gives 'ANA10'.
 */
type Who = Exclude<keyof (typeof customerNames)['cl'], 'nuevo' | 'clave' | 'antiguo'>;

const DAY_MS = 24 * 60 * 60 * 1000;

/** The number of days in four years. Together with their leap day, they end on the same date. */
const FOUR_YEARS = 4 * 365 + 1;

/**
 * orders.ts writes 501 and 503 as plain numbers, so a change here must be repeated there.
 */
const ANA = 501;
const CARLA = 503;
const LEO = 77;

/**
 * Cuts a sample number to the country's length and puts the country's start before it. With 7
 * digits, '12345678' becomes the start followed by '1234567'. A number that is too short isn't
 * padded, so samples need at least `digits` characters.
 */
export function phoneOf(country: Country, number: string) {
  const { start, digits } = mobileNumbers[country];
  return start + number.slice(0, digits);
}

/** Returns a date of birth with this birthday. Its year is a leap year, so that 29 February exists. */
export const birthdayOn = (date: Date) =>
  `1988-${String(date.getMonth() + 1).padStart(2, '0')}-${String(date.getDate()).padStart(2, '0')}`;

function usersOf(country: Country, now: Date): User[] {
  const daysAgo = (days: number) => new Date(now.getTime() - days * DAY_MS).toISOString();
  // `rest` comes last and can replace a default: Leo, as a guest, gets 'guest-77' instead of
  // 'u-77'.
  const user = (id: number, who: Who, rest: Partial<User>) =>
    createUser({
      id,
      external_id: `u-${id}`,
      guest: false,
      email: `${who}@mail.com`,
      name: customerNames[country][who],
      invitation_code: `${who.toUpperCase()}10`,
      ...rest,
    });
  // The users differ on purpose in what they have: Carla's birthday is today, Sol hasn't accepted
  // the privacy policies and has no phone, and Leo is a guest. `address_id` 4 and 14 are ids from
  // `savedAddresses`.
  return [
    user(ANA, 'ana', {
      phone: phoneOf(country, '12345678'),
      birthdate: '1990-05-15',
      subscription: true,
      subscription_at: daysAgo(400),
      address_id: 4,
      total_points: 1200,
      total_exp_points: 1000,
      points: [{ created_at: daysAgo(3) }, { created_at: daysAgo(17) }],
      used_code: 3,
      quick_order_id: 8990,
    }),
    user(502, 'beto', {
      phone: phoneOf(country, '23456789'),
      total_points: 4,
      total_exp_points: 4,
      points: [{ created_at: daysAgo(90) }],
    }),
    user(CARLA, 'carla', {
      phone: phoneOf(country, '34567890'),
      birthdate: birthdayOn(now),
      subscription: true,
      subscription_at: daysAgo(FOUR_YEARS),
      address_id: 14,
      total_points: 3400,
      total_exp_points: 4200,
      points: [{ created_at: daysAgo(1) }],
      used_code: 1,
    }),
    user(504, 'sol', { accept_privacy_policies: false }),
    user(LEO, 'leo', { external_id: `guest-${LEO}`, guest: true, phone: phoneOf(country, '11111111') }),
  ];
}

/**
 * Copies known addresses into the customers' address books. The helper returns a list, which is
 * empty if the country has no address with that key, and the final `flat` joins these lists.
 * Coordinates become texts here, and `details` comes last so that it can replace the empty notes.
 */
function savedAddresses(country: Country): People['addresses'] {
  const known = addressesOf(country);
  const bell = country === 'pt' ? 'Campainha azul' : 'Timbre azul';
  const address = (
    user_id: number,
    id: number,
    kind: SavedAddress['kind'],
    key: AddressKey,
    details: Partial<SavedAddress> = {},
  ) =>
    known
      .filter(one => one.key === key)
      .map(({ text_address, full_address, latitude, longitude }) => ({
        user_id,
        id,
        kind,
        text_address,
        full_address,
        apartment_details: '',
        dispatch_note: '',
        latitude: String(latitude),
        longitude: String(longitude),
        ...details,
      }));
  return [
    address(ANA, 4, 'home', 'near7', { apartment_details: '4B', dispatch_note: bell }),
    address(ANA, 5, 'work', 'near8'),
    address(ANA, 6, 'couple', 'near12'),
    address(CARLA, 14, 'home', 'near7', { apartment_details: '1201' }),
    address(CARLA, 15, 'work', 'near8', { apartment_details: '3' }),
    address(CARLA, 16, 'couple', 'near15'),
    address(CARLA, 17, 'other', 'near10'),
  ].flat();
}

/**
 * Gives Carla one company, or none in a country without company numbers. The Costa Rican one has
 * just the calling code as its fax number and no address fields; elsewhere the address is that of
 * the central store.
 */
function companies(country: Country): (Company & { user_id: number })[] {
  const numbers = companyNumbers[country];
  if (!numbers) return [];
  const { name, type, number } = numbers.sample;
  const company = {
    user_id: CARLA,
    id: 9,
    name,
    identification_type: type,
    identification_number: number,
    phone: phoneOf(country, '55551234'),
    trade_name: name,
    email: 'pagos@firma.example',
    active: true,
  };
  const { places } = locals[country];
  return country === 'cr'
    ? [{ ...company, fax_number: countryFacts.cr.callingCode }]
    : [
        {
          ...company,
          fax_number: phoneOf(country, '55551235'),
          text_address: places.stores.centre.address.join(' '),
          city: places.city,
          postcode: country === 'pt' ? '1100-048' : '01001',
        },
      ];
}

/**
 * Ana's coupons, the newest first: the word in Spanish and in Portuguese, and the percentage. They need several pages.
 */
const couponsOfAna = [
  ['VIERNES', 'SEXTA', 20],
  ['PIZZA', 'PIZZA', 15],
  ['LLUVIA', 'CHUVA', 10],
  ['FAMILIA', 'FAMILIA', 25],
  ['GOL', 'GOLO', 10],
  ['CUMPLE', 'ANOS', 30],
  ['MARTES', 'TERCA', 20],
  ['PICNIC', 'PIQUENIQUE', 15],
  ['CINE', 'CINEMA', 20],
  ['VERANO', 'VERAO', 10],
  ['AMIGOS', 'AMIGOS', 25],
  ['VUELVE', 'VOLTA', 15],
  ['HOLA', 'OLA', 30],
] as const;

/**
 * Derives each coupon from its position in the list. Ids fall from 13 to 1, so the newest has the
 * highest. The value is the discount on one to four family pizzas: for 'CUMPLE' i is 5, which
 * means 1 + 5 % 4 = 2 pizzas, and 30 per cent of two pizzas at 10,000 is 6,000. Every third
 * coupon, beginning with the second, is for pizzas only.
 */
function usedCoupons(country: Country): UsedCoupon[] {
  const { decimals } = countryFacts[country];
  const pizza = locals[country].prices.pizzas.specialty.family;
  return couponsOfAna.map(([spanish, portuguese, discount], i) => ({
    user_id: ANA,
    id: couponsOfAna.length - i,
    code: `${country === 'pt' ? portuguese : spanish}${discount}`,
    discount,
    value: roundMoney((pizza * (1 + (i % 4)) * discount) / 100, decimals),
    category: i % 3 === 1 ? 'pizza' : false,
    kind: 'percentage',
  }));
}

/**
 * The RedCompra card exists only in Chile. The lists that are empty here have no sample records.
 */
export const peopleOf = (country: Country, now: Date): People => ({
  users: usersOf(country, now),
  guestTokens: [],
  devices: [],
  addresses: savedAddresses(country),
  cards: [
    { user_id: ANA, id: 12, last_digits: '4242', kind: 'Visa' },
    { user_id: ANA, id: 15, last_digits: '4444', kind: 'MasterCard' },
    ...(country === 'cl'
      ? [{ user_id: CARLA, id: 16, last_digits: '1881', kind: 'RedCompra' as const }]
      : []),
  ],
  inscriptions: [],
  companies: companies(country),
  usedCoupons: usedCoupons(country),
});
