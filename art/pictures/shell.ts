import { closedBox } from '../motifs/box';
import { food } from '../motifs/food';
import { place } from '../motifs/pizza';
import * as signs from '../motifs/signs';
import { slice } from '../motifs/slice';
import { palette } from '../palette';
import { drawing } from '../svg';

const icon = (paths: string, size = 24, color?: string) =>
  drawing(size, size, signs.lines(paths, color), { viewBox: '0 0 24 24' });

const warning = `<path d="M13.8 3.8 2.6 23a2.9 2.9 0 0 0 2.5 4.3h22.8a2.9 2.9 0 0 0 2.5-4.3L18.8 3.8a2.9 2.9 0 0 0-5 0z" fill="${palette.warning500}"/><path d="M16.3 10.5v7.5M16.3 22.5v.1" stroke="${palette.grey500}" stroke-width="3.2" stroke-linecap="round"/>`;

const worried = `<g stroke="${palette.grey500}" stroke-width="2.6" stroke-linecap="round"><path d="M-9-6v.1M9-6v.1" stroke-width="5"/><path d="M-6 6c3-4 9-4 12 0M-13-13l5-2M13-13l-5-2"/></g>`;

/** What the whole app shares: closing, loading, failing, fields and lists. */
export const shell = {
  header_close: icon(signs.cross, 16),
  sheet_close: icon(signs.cross, 16, palette.grey300),
  sheet_back: icon(signs.chevronLeft, 16, palette.grey300),
  ic_visibility: icon(signs.eye, 20),
  ic_visibility_off: icon(signs.eye + signs.struckThrough, 20),
  ic_delete: icon(signs.inCircle(signs.cross), 20),
  ic_delete_bin: icon(signs.bin, 24, palette.white),
  ic_top_bar: icon(signs.inCircle(signs.plus), 20, palette.basil500),
  arrow_up: icon(signs.chevronUp, 15),
  arrow_down: icon(signs.chevronDown, 15),
  list_note: icon(signs.note, 15),
  tick: icon(signs.check, 12, palette.white),

  img_pizzabox_placeholder: drawing(100, 100, `<g opacity=".5">${closedBox}</g>`, {
    aliases: ['new_img_pizzabox_placeholder'],
  }),
  ic_error_warning: drawing(
    150,
    150,
    `<circle cx="75" cy="78" r="66" fill="${palette.basil50}"/>${place(slice(), 68, 78, 1.15)}<g transform="translate(68 74)">${worried}</g><g transform="translate(94 84) scale(1.4)">${warning}</g>`,
  ),
  ic_network_error: drawing(
    150,
    150,
    `<circle cx="75" cy="78" r="66" fill="${palette.basil50}"/><rect x="22" y="44" width="36" height="64" rx="7" fill="${palette.grey500}"/><rect x="26" y="51" width="28" height="47" rx="2" fill="${palette.white}"/>${place(closedBox, 78, 62, 0.56)}<path d="M40 108v12c0 8 16 8 16 0v-4" stroke="${palette.doveGray}" stroke-width="4" stroke-linecap="round"/><path d="M49 116v-7h14v7c0 4-3 6-7 6s-7-2-7-6z" fill="${palette.crimson}"/><path d="M106 117v9c0 8-18 8-18 0" stroke="${palette.doveGray}" stroke-width="4" stroke-linecap="round"/><path d="M66 30l5 9M75 26v11M84 30l-5 9" stroke="${palette.warning500}" stroke-width="4" stroke-linecap="round"/>`,
  ),
  ic_no_list: drawing(
    150,
    150,
    `<circle cx="75" cy="78" r="66" fill="${palette.basil50}"/><rect x="40" y="34" width="70" height="92" rx="8" fill="${palette.warning700}"/><rect x="47" y="44" width="56" height="75" rx="4" fill="${palette.white}"/><path d="M63 28h24a4 4 0 0 1 4 4v12H59V32a4 4 0 0 1 4-4z" fill="${palette.basil500}"/><g stroke="${palette.separator}" stroke-width="5" stroke-linecap="round"><path d="M56 62h38M56 76h38M56 90h38M56 104h22"/></g>`,
  ),
  ic_maintenance: drawing(
    265,
    170,
    `<ellipse cx="132" cy="152" rx="120" ry="12" fill="${palette.basil50}"/><path d="M52 150V84c0-40 30-64 66-64s66 24 66 64v66z" fill="${palette.crimson}"/><path d="M168 150V84c0-36-20-58-46-63.7C156 20 184 44 184 84v66z" fill="${food.tomatoShade}"/><path d="M80 150v-44c0-24 16-36 38-36s38 12 38 36v44z" fill="${palette.grey500}"/><path d="M92 150v-40c0-16 10-26 26-26s26 10 26 26v40z" fill="${food.chocolate}"/><path d="M118 146c-14 0-19-9-15-18 2-5 7-6 8-14 9 4 8 10 12 11 2-2 2-5 1-8 8 4 12 11 10 18-2 8-8 11-16 11z" fill="${palette.warning500}"/><g stroke="${food.tomatoLight}" stroke-width="4" stroke-linecap="round"><path d="M64 76l14 4M84 44l9 12M118 32v14M152 44l-9 12"/></g><rect x="190" y="112" width="60" height="40" rx="5" fill="${palette.basil500}"/><path d="M190 124h60v-7a5 5 0 0 0-5-5h-50a5 5 0 0 0-5 5z" fill="${palette.basil400}"/><path d="M208 112v-5a5 5 0 0 1 5-5h14a5 5 0 0 1 5 5v5" stroke="${palette.grey500}" stroke-width="5"/><rect x="214" y="119" width="12" height="10" rx="2" fill="${palette.warning500}"/>`,
  ),
};
