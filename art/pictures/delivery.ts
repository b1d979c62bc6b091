import * as ways from '../motifs/delivery';
import * as places from '../motifs/people';
import * as signs from '../motifs/signs';
import { palette } from '../palette';
import { drawing } from '../svg';

const icon = (paths: string, size: number, color?: string) =>
  drawing(size, size, signs.lines(paths, color, size > 16 ? 2 : 2.4), { viewBox: '0 0 24 24' });

/** Ways to the customer, addresses, times and maps. */
export const delivery = {
  ic_local: icon(places.store, 24),
  'ic_local-hotspot': icon(ways.terrace, 24),
  ic_house: icon(places.house, 20),
  ic_heart: icon(places.heart, 20),
  ic_loc: icon(places.pin, 20),
  ic_localizacion: {
    ...drawing(12, 16, signs.lines(places.pin, palette.oceanGreen, 2.2), { viewBox: '3.5 1.3 17 21.7' }),
    aliases: ['address_pin'],
  },
  ic_angle_down_grey: icon(signs.chevronDown, 15, palette.dustyGray),
  ic_note: icon(signs.note, 18),
  ic_time: drawing(18, 22, signs.lines(ways.stopwatch), { viewBox: '3 .5 18 22' }),
  time_field: icon(ways.stopwatch, 16),
  time_error: icon(ways.warning, 16, palette.error500),
  calendar: icon(ways.calendar, 20),
  clock: icon(ways.stopwatch, 20),
  arrow_small: icon(signs.chevronDown, 12),
  flash: icon(ways.flash, 26),
  closed_store: drawing(16, 16, ways.closedStore(palette.red), { viewBox: '0 0 24 24' }),
  ic_local_cerrado: drawing(80, 80, ways.closedStore(palette.basil500), { viewBox: '0 0 24 24' }),
};
