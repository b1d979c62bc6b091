/** An endless city: main roads around quarters, avenues around their districts, and a river. */

import { type Country, countries } from '../../wire/sets';
import { streetNames } from '../data/streetNames';
import { unbend } from './bend';
import { chance, chances } from './chance';
import { contains, divide, type Line, middleOf, type Point, type Quad } from './geometry';
import { type Landmark, landmarksOf } from './landmarks';

/** The distance between the roads around quarters, in metres. */
const SPACING = 1600;
/** The distance of the river from the centre, in metres to the south. There are no stores near it. */
const RIVER = 1400;
const LONGEST_DISTRICT = 680;
const CITY_RADIUS = 13_000;

/** The shares of quarters and of districts that are parks. */
const QUARTER_PARKS = 0.05;
const DISTRICT_PARKS = 0.07;

/** The approximate number of avenues in a quarter. Neighbouring quarters take different names from the list. */
const AVENUES = 4;

/** The number of street names that are reserved for avenues. */
export const AVENUE_NAMES = 17;

export interface Road extends Line {
  kind: 'river' | 'main' | 'broad' | 'avenue';
  name: string;
}

export interface Ground {
  land: Quad;
  use: 'built' | 'park' | 'field';
  /** The seed for the random details on this piece of land. */
  seed: number;
}

interface Quarter extends Ground {
  /** The roads along the northern and western sides. */
  roads: Road[];
}

export interface City {
  country: Country;
  /** The landmarks, with their positions on the plan before its lines are bent. */
  landmarks: readonly Landmark[];
  /** The rotation of the street grid. */
  turn: number;
}

export function cityOf(country: Country): City {
  return {
    country,
    landmarks: landmarksOf(country).map(place => ({ ...place, ...unbend(place) })),
    turn: (chance(countries.indexOf(country)) - 0.5) * 0.16,
  };
}

function designate({ landmarks }: City, land: Quad, luck: number, parks: number): Ground['use'] {
  if (landmarks.some(place => contains(land, place))) return 'built';
  const { x, y } = middleOf(land);
  if (Math.hypot(x, y) > CITY_RADIUS * (0.8 + luck * 0.4)) return 'field';
  return luck < parks ? 'park' : 'built';
}

function quarterAt(city: City, column: number, row: number): Quarter {
  const { country, turn } = city;
  const { avenues, river } = streetNames[country];
  const nation = countries.indexOf(country);
  const crossing = (east: number, south: number): Point => {
    const stray = (axis: number) => (chance(nation, column + east, row + south, axis) - 0.5) * 0.34;
    const [x, y] = [(column + east + 0.4 + stray(1)) * SPACING, (row + south + stray(2)) * SPACING];
    return { x: x - y * turn, y: y + x * turn + RIVER };
  };
  const [nw, ne, se, sw] = [crossing(0, 0), crossing(1, 0), crossing(1, 1), crossing(0, 1)];
  const road = (line: number, name: number): Pick<Road, 'kind' | 'name'> => ({
    kind: line % 2 === 0 ? 'main' : 'broad',
    name: avenues.at(name % avenues.length) ?? '',
  });
  const land: Quad = [nw, ne, se, sw];
  return {
    land,
    use: designate(city, land, chance(nation, column, row, 3), QUARTER_PARKS),
    seed: (nation * 1009 + column) * 1009 + row,
    roads: [
      { ...(row === 0 ? { kind: 'river', name: river } : road(row, row * 2)), from: nw, to: ne },
      { ...road(column, column * 2 + 1), from: nw, to: sw },
    ],
  };
}

/** Lists the quarters that may be visible in a square of the map. */
export function quartersWithin(city: City, corner: Point, side: number): Quarter[] {
  const corners = [0, side].flatMap(x => [0, side].map(y => unbend({ x: corner.x + x, y: corner.y + y })));
  const range = (values: number[]) => {
    const first = Math.floor(Math.min(...values) / SPACING) - 2;
    const last = Math.ceil(Math.max(...values) / SPACING) + 1;
    return Array.from({ length: last - first + 1 }, (_, i) => first + i);
  };
  const columns = range(corners.map(({ x, y }) => x + (y - RIVER) * city.turn));
  const rows = range(corners.map(({ x, y }) => y - RIVER - x * city.turn));
  return columns.flatMap(column => rows.map(row => quarterAt(city, column, row)));
}

/** Divides a quarter into districts, with avenues between them. A quarter that is a park isn't divided. */
export function districtsOf(city: City, quarter: Quarter): { districts: Ground[]; avenues: Road[] } {
  if (quarter.use === 'park') return { districts: [quarter], avenues: [] };
  const names = streetNames[city.country].streets.slice(0, AVENUE_NAMES);
  const next = chances(quarter.seed, 4);
  const { parts, cuts } = divide(quarter.land, LONGEST_DISTRICT, next, 0.4);
  return {
    districts: parts.map((land, index) => ({
      land,
      use: quarter.use === 'field' ? 'field' : designate(city, land, next(), DISTRICT_PARKS),
      seed: quarter.seed * 31 + index,
    })),
    avenues: cuts.map((cut, index) => ({
      ...cut,
      kind: 'avenue',
      name: names.at((quarter.seed * AVENUES + index) % names.length) ?? '',
    })),
  };
}
