import { food } from '../../art/motifs/food';
import { palette } from '../../art/palette';
import { drawing, place, toSvg } from '../../art/svg';
import { widthOf, words } from '../../art/words';
import type { Country } from '../../wire/sets';
import { locals } from '../data/locals';
import type { PictureSubject } from '../data/pictures';
import { composeProducts, dishesOf, isPizza } from './compose';

type Banner = Extract<PictureSubject, { kind: 'banner' }>;

const looks = {
  pizza: { ground: palette.basil500, disc: palette.basil400 },
  together: { ground: palette.crimson, disc: food.tomatoShade },
  other: { ground: palette.basil400, disc: palette.oceanGreenSoft },
};

const letterSize = 25;
/** The maximum width of the text, which is beside the disc. */
const width = 126;

/** Breaks a name into lines that leave the right half to the food. */
function linesOf(name: string) {
  const lines: string[] = [];
  for (const word of name.split(' ')) {
    const longer = `${lines.at(-1)} ${word}`;
    if (lines.length && widthOf(longer, letterSize) < width) lines.splice(-1, 1, longer);
    else lines.push(word);
  }
  return lines;
}

/** Draws a banner. It is the only kind of picture that contains a name, because the app shows no text beside it. */
export function drawBanner({ key, shows }: Banner, country: Country) {
  const dishes = dishesOf(shows);
  const { ground, disc } =
    looks[dishes.length > 1 ? 'together' : dishes.some(([key]) => isPizza(key)) ? 'pizza' : 'other'];
  const lines = linesOf(locals[country].menu.banners[key]);
  const widest = Math.max(...lines.map(line => widthOf(line, letterSize)));
  const size = letterSize * Math.min(1, width / widest);
  const top = 86 - ((lines.length - 1) * size * 1.1) / 2;
  return toSvg(
    drawing(
      310,
      155,
      `<path d="M0 0h310v155H0z" fill="${ground}"/><circle cx="238" cy="78" r="90" fill="${disc}"/>` +
        place(composeProducts(dishes), 236, 78, 1.36) +
        lines
          .map((line, i) => words(line, { x: 18, y: top + i * size * 1.1, size, color: palette.white }))
          .join(''),
    ),
  );
}
