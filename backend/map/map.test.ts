/*
 * Tests the map both through the backend's route and directly on the city's plan. The direct tests
 * check where landmarks stand and that bending can be undone; the others request tiles and examine
 * the SVG text.
 */
import { type Country, countries } from '../../wire/sets';
import { countryFacts } from '../data/countries';
import { startBackend } from '../test/client';
import { bend, unbend } from './bend';
import { cityOf, districtsOf, quartersWithin } from './city';
import { contains, distanceTo } from './geometry';

const { app } = startBackend();

const tile = async (path: string) => {
  const answer = await app.request(`/map/${path}`);
  return { status: answer.status, text: await answer.text() };
};

/**
 * The row uses another form of the projection's formula: asinh(tan(angle)) equals the logarithm
 * there. Rounding down gives the tile that contains the centre.
 */
const centreTile = (country: Country, zoom: number) => {
  const { latitude, longitude } = countryFacts[country].centre;
  const angle = (latitude * Math.PI) / 180;
  const row = 0.5 - Math.asinh(Math.tan(angle)) / (2 * Math.PI);
  return [zoom, Math.floor(((longitude + 180) / 360) * 2 ** zoom), Math.floor(row * 2 ** zoom)] as const;
};

test.each(countries)('in %s every known place stands on built ground, and not in the river', country => {
  const city = cityOf(country);
  expect(city.landmarks.length).toBeGreaterThan(20);
  for (const place of city.landmarks) {
    // Landmarks are stored on the plan, but quarters are looked up by a position on the map, hence
    // the bend.
    const quarters = quartersWithin(city, bend(place), 1);
    const districts = quarters.flatMap(quarter => districtsOf(city, quarter).districts);
    // Comparing the whole list also fails if no district, or more than one, contains the place.
    expect(districts.filter(({ land }) => contains(land, place)).map(({ use }) => use)).toEqual(['built']);
    const river = quarters.flatMap(({ roads }) => roads).filter(({ kind }) => kind === 'river');
    // Distances are to the river's centre line, and its bank reaches 55 metres from there. Without
    // a river nearby the minimum is Infinity, which passes.
    expect(Math.min(...river.map(stretch => distanceTo(stretch, place)))).toBeGreaterThan(150);
  }
});

test.each(countries)('the map of %s can be drawn at each zoom', async country => {
  // These are both limits of the zoom range and levels at which further details appear.
  for (const zoom of [12, 13, 15, 17, 20]) {
    const path = `${centreTile(country, zoom).join('/')}.svg`;
    const { status, text } = await tile(path);
    expect(status).toBe(200);
    expect(text).toMatch(/^<svg .*<\/svg>\n$/s);
    expect(text).not.toMatch(/NaN|undefined|Infinity/);
  }
});

/** Returns the vertical positions of the trees on a tile's eastern or western edge. */
const treesOn = (text: string, edge: number) =>
  [...text.matchAll(/<circle cx="(\S+)" cy="(\S+)" r="(\S+)"/g)]
    .map(tree => tree.slice(1).map(Number))
    .flatMap(([x = 0, y = 0, radius = 0]) => (Math.abs(x - edge) < radius ? [Math.round(y)] : []))
    .sort((a, b) => a - b);

test('neighbouring tiles fit together', async () => {
  const [zoom, column, row] = centreTile('es', 16);
  const tiles = await Promise.all(
    [-3, -2, -1, 0, 1, 2].map(east => tile(`${zoom}/${column + east}/${row}.svg`)),
  );
  // Six tiles in a row give five seams. A tree on a seam must be drawn by both tiles, at 256 in
  // the western one and at 0 in the eastern.
  const seams = tiles.slice(1).map(({ text }, i) => [treesOn(tiles[i]?.text ?? '', 256), treesOn(text, 0)]);
  // Without this, seams with no trees at all would count as equal.
  expect(seams.flat(2).length).toBeGreaterThan(3);
  for (const [west, east] of seams) expect(west).toEqual(east);
});

test('a position on the plan can be converted to the map and back', () => {
  const place = { x: 5321, y: -10_240 };
  const found = unbend(bend(place));
  expect(found.x).toBeCloseTo(place.x);
  expect(found.y).toBeCloseTo(place.y);
});

// In turn: zoom too low, column beyond the last (4095), no number, wrong ending, and a minus sign.
test.each(['11/0/0.svg', '12/4096/0.svg', '12/1/x.svg', '12/1/1.png', '12/1/-1.svg'])(
  'there is no tile %s',
  async path => {
    expect(await tile(path)).toMatchObject({ status: 404 });
  },
);
