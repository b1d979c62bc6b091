/*
 * Gathers the pictures for choosing how, where and when an order arrives. Most are line signs that
 * icon or tinyIcon brings to a size and colour; the map pin and the location error are composed of
 * filled shapes. Where drawing gets its own viewBox, the window is as large as the picture, such
 * as 12 by 16 from x = 2, so the sign is cropped but not scaled and a stroke of 1.5 stays 1.5. An
 * entry with a second name spreads its drawing and adds aliases.
 */
import { icon, on24, scene, tinyIcon } from '../frames';
import * as ways from '../motifs/delivery';
import { food } from '../motifs/food';
import * as places from '../motifs/people';
import * as signs from '../motifs/signs';
import * as tiny from '../motifs/tiny';
import { palette } from '../palette';
import { drawing, place } from '../svg';

/**
 * Layers from back to front: three map panels, land and roads, the pin, and the stroke across it.
 * The pin is drawn twice, the second outline falling short on the right so that the darker red
 * remains as a shadow. The crossing line is also drawn twice, 13 wide in a pale colour and then 6
 * wide in grey, which leaves a gap of 3.5 on both sides between it and the pin.
 */
const lostPin =
  `<path d="M24 78l34-12v52l-34 12zM92 78l34-12v52l-34 12z" fill="${palette.white}"/><path d="M58 66l34 12v52l-34-12z" fill="${palette.alto}"/>` +
  `<path d="M24 108c16-14 22-2 34-8v18l-34 12z" fill="${palette.success500}"/><path d="M92 96c14 6 20-14 34-12" stroke="${palette.warning500}" stroke-width="6"/><path d="M58 98l34 14" stroke="${food.cheeseShade}" stroke-width="6"/>` +
  `<path d="M75 104C62 89 50 76 50 59a25 25 0 0 1 50 0c0 17-12 30-25 45z" fill="${food.tomatoShade}"/><path d="M75 104C62 89 50 76 50 59a25 25 0 0 1 45-15c2 16-4 40-20 60z" fill="${palette.crimson}"/><circle cx="75" cy="58" r="10" fill="${palette.white}"/>` +
  `<path d="M47 88 105 32" stroke="${palette.basil50}" stroke-width="13" stroke-linecap="round"/><path d="M47 88 105 32" stroke="${palette.grey500}" stroke-width="6" stroke-linecap="round"/>`;

/** Ways to the customer, addresses, times and maps. */
export const delivery = {
  ic_local: icon(places.store, 24),
  'ic_local-hotspot': icon(ways.terrace, 24),
  ic_house: icon(places.house, 20),
  ic_heart: icon(places.heart, 20),
  ic_loc: icon(places.pin, 20),
  ic_localizacion: {
    ...drawing(12, 16, signs.lines(tiny.pin, palette.oceanGreen, 1.5), { viewBox: '2 0 12 16' }),
    aliases: ['address_pin'],
  },
  ic_angle_down_grey: icon(signs.chevronDown, 15, palette.dustyGray),
  ic_note: icon(signs.note, 18),
  ic_time: drawing(18, 22, signs.lines(ways.stopwatch, palette.doveGray, 1.5), { viewBox: '3 .5 18 22' }),
  map_pin: drawing(
    36,
    44,
    `<path d="M18 42.5C9 33 1.5 25.5 1.5 17.5a16.5 16.5 0 0 1 33 0c0 8-7.5 15.5-16.5 25z" fill="${palette.basil500}" stroke="${palette.white}" stroke-width="1.5"/>${place(signs.lines(places.store, palette.white, 2.2), 7.5, 6.5, 0.88)}`,
  ),
  ic_location_error: scene(lostPin),
  time_field: tinyIcon(tiny.stopwatch, 16),
  time_error: tinyIcon(tiny.warning, 16, palette.error500),
  calendar: icon(ways.calendar, 20),
  clock: icon(ways.stopwatch, 20),
  arrow_small: icon(signs.chevronDown, 12),
  flash: icon(ways.flash, 26),
  closed_store: drawing(16, 16, ways.closedStore(palette.red), on24),
  ic_local_cerrado: drawing(80, 80, ways.closedStore(palette.basil500), on24),
};
