/*
 * Draws one tile of the map as an SVG. A survey first gathers the quarters, districts, streets and
 * blocks around the tile, as far as its zoom level shows them. They are then painted in layers
 * from the ground up to the names. All shapes are in metres on the city's straight plan until the
 * pen bends them and converts them to points on the tile. Nothing is kept between tiles: the city
 * is worked out anew from its seeds, which is why neighbouring tiles agree.
 */
import { drawing, toSvg } from '../../art/svg';
import { cityOf, districtsOf, type Ground, quartersWithin, type Road } from './city';
import { colours } from './colours';
import { drawTrees, housesOn, pathsIn } from './details';
import type { Line, Quad } from './geometry';
import { drawNames } from './names';
import { type Pen, penFor } from './pen';
import { TILE_SIZE, type Tile, tileAt } from './projection';
import { streetsOf } from './streets';

/** The lowest zoom levels at which there is enough space for each detail. */
const AVENUES_FROM = 13;
const STREETS_FROM = 15;
const ROAD_NAMES_FROM = 15;
/**
 * Houses stand on blocks, which exist only from STREETS_FROM, so a lower level than that would
 * show none.
 */
const HOUSES_FROM = 16;
const STREET_NAMES_FROM = 17;

/** The widths in metres, and the minimum widths in points for low zoom levels. */
const widths = {
  bank: [110, 7],
  river: [64, 4.5],
  main: [22, 3],
  broad: [18, 2.2],
  avenue: [14, 1.8],
  street: [8.5, 1],
  path: [3.5, 1],
} as const;

type Kind = keyof typeof widths;

const fill = (shapes: readonly string[], color: string) =>
  shapes.length > 0 ? `<path d="${shapes.join('')}" fill="${color}"/>` : '';

const stroke = (lines: readonly string[], color: string, width: number) =>
  lines.length > 0
    ? `<path d="${lines.join('')}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`
    : '';

/** Collects the parts of the city that are visible on a tile. */
function surveyOf({ country, zoom, corner, metresPerPoint }: Tile, pen: Pen) {
  const city = cityOf(country);
  const isSeen = ({ land }: { land: Quad }) => pen.isVisible(land);
  const quarters = quartersWithin(city, corner, TILE_SIZE * metresPerPoint);
  const inner =
    zoom >= AVENUES_FROM ? quarters.filter(isSeen).map(quarter => districtsOf(city, quarter)) : [];
  // Below AVENUES_FROM there are no districts, and whole quarters serve as the grounds.
  const grounds = (inner.length > 0 ? inner.flatMap(({ districts }) => districts) : quarters).filter(isSeen);
  const on = (use: Ground['use']) => grounds.filter(ground => ground.use === use);
  const plans = zoom >= STREETS_FROM ? on('built').map(ground => streetsOf(city, ground)) : [];
  const blocks = plans.flatMap(plan => plan.blocks).filter(isSeen);
  // Roads come from all these quarters, not just the visible ones. A quarter holds only its
  // northern and western roads, so the one along its southern side belongs to a neighbour that may
  // lie off the tile.
  const roads = [...quarters.flatMap(quarter => quarter.roads), ...inner.flatMap(({ avenues }) => avenues)];
  return {
    on,
    roads: (...kinds: Road['kind'][]) => roads.filter(({ kind }) => kinds.includes(kind)),
    streets: plans.flatMap(plan => plan.streets),
    blocks: blocks.filter(({ isGarden }) => !isGarden),
    gardens: blocks.filter(({ isGarden }) => isGarden),
  };
}

function drawTile(tile: Tile) {
  const pen = penFor(tile);
  const { on, roads, streets, blocks, gardens } = surveyOf(tile, pen);
  // Layers are passed as functions, so that houses, trees and paths aren't computed at zoom levels
  // that don't show them.
  const from = (nearest: number, layers: () => readonly string[]) => (tile.zoom >= nearest ? layers() : []);
  const areas = (pieces: readonly { land: Quad }[]) => pen.areas(pieces.map(({ land }) => land));
  // At 2 metres per point, a main road's 22 metres become 11 points. At 22 metres per point they
  // would be 1, so the minimum of 3 applies.
  const width = (kind: Kind) => Math.max(pen.points(widths[kind][0]), widths[kind][1]);
  const surface = (kind: Kind, lines: readonly Line[], color: string) =>
    stroke(pen.lines(lines), color, width(kind));
  // The extra 1.5 points leave 0.75 visible on each side once the surface covers the middle.
  const edge = (kind: Kind, lines: readonly Line[], color: string = colours.roadEdge) =>
    stroke(pen.lines(lines), color, width(kind) + 1.5);
  const greens = [...on('park'), ...gardens];

  // Later shapes cover earlier ones. Gardens lie within built land, so grass must follow it. The
  // river hides the streets and avenues it meets, while broad and main roads come after it and so
  // cross it like bridges.
  return [
    fill(areas(on('built')), colours.land),
    fill(areas(on('field')), colours.field),
    fill(areas(greens), colours.grass),
    ...from(HOUSES_FROM, () => [
      fill(pen.spots(blocks.flatMap(housesOn)), colours.house),
      ...greens.flatMap(green => drawTrees(green, pen)),
    ]),
    ...from(STREETS_FROM, () => [surface('path', on('park').flatMap(pathsIn), colours.path)]),
    // The edges are drawn first, so that roads join without a line between them.
    edge('street', streets),
    edge('avenue', roads('avenue')),
    surface('street', streets, colours.road),
    surface('avenue', roads('avenue'), colours.road),
    surface('bank', roads('river'), colours.grass),
    surface('river', roads('river'), colours.water),
    edge('broad', roads('broad')),
    edge('main', roads('main'), colours.mainRoadEdge),
    surface('broad', roads('broad'), colours.road),
    surface('main', roads('main'), colours.mainRoad),
    ...from(STREET_NAMES_FROM, () => drawNames(streets, pen)),
    ...from(ROAD_NAMES_FROM, () => [
      ...drawNames(roads('main', 'broad', 'avenue'), pen),
      ...drawNames(roads('river'), pen, colours.waterName),
    ]),
  ].join('');
}

/** Draws a tile of the map. Its numbers are those that all web maps use. */
export const drawMap = (zoom: number, column: number, row: number) =>
  toSvg(drawing(TILE_SIZE, TILE_SIZE, drawTile(tileAt(zoom, column, row))));
