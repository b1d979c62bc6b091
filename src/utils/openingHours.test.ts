import { setClock } from './clock';
import { getAllStoreClosingTime, getAllStoreOpeningTime } from './openingHours';

const range = (opening: string, closing: string) => ({
  openingTime: `2000-01-01T${opening}:00.000Z`,
  closingTime: `2000-01-01T${closing}:59.999Z`,
});

test('a store’s times are those of the local weekday, or of the one asked for', () => {
  setClock(() => new Date('2026-05-04T22:30:00'));
  const store = {
    businessHours: {
      monday: [range('10:00', '14:00'), range('18:00', '23:59')],
      tuesday: [range('12:00', '23:00')],
      sunday: [range('13:00', '20:00')],
    },
  };
  expect(getAllStoreOpeningTime(store)).toEqual(['10:00', '18:00']);
  expect(getAllStoreClosingTime(store)).toEqual(['14:00', '23:59']);
  expect(getAllStoreOpeningTime(store, 0)).toEqual(['13:00']);
  expect(getAllStoreOpeningTime(undefined)).toBeUndefined();
});
