import { type Country, countries } from '../../wire/sets';
import { countryFacts } from '../data/countries';
import { distance } from '../rules/distance';
import type { Point } from './geometry';

const EQUATOR = 40_075_017;
export const TILE_SIZE = 256;

interface Place {
  latitude: number;
  longitude: number;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** On the square map of the world that web maps share, with sides from 0 to 1. */
function onWorldMap({ latitude, longitude }: Place): Point {
  const y = 0.5 - Math.log(Math.tan(Math.PI / 4 + radians(latitude) / 2)) / (2 * Math.PI);
  return { x: (longitude + 180) / 360, y };
}

function onEarth({ x, y }: Point): Place {
  const latitude = 2 * Math.atan(Math.exp((0.5 - y) * 2 * Math.PI)) - Math.PI / 2;
  return { latitude: (latitude * 180) / Math.PI, longitude: x * 360 - 180 };
}

const worldWidth = (country: Country) => EQUATOR * Math.cos(radians(countryFacts[country].centre.latitude));

/** Metres from the country's centre. */
export function toMetres(country: Country, place: Place): Point {
  const [point, centre] = [onWorldMap(place), onWorldMap(countryFacts[country].centre)];
  const width = worldWidth(country);
  return { x: (point.x - centre.x) * width, y: (point.y - centre.y) * width };
}

export interface Tile {
  country: Country;
  zoom: number;
  /** Its north-western corner. */
  corner: Point;
  metresPerPoint: number;
}

/** The tile by its usual numbers, in the city of the country that is nearest. */
export function tileAt(zoom: number, column: number, row: number): Tile {
  const count = 2 ** zoom;
  const place = onEarth({ x: column / count, y: row / count });
  const middle = onEarth({ x: (column + 0.5) / count, y: (row + 0.5) / count });
  const away = (country: Country) => distance(countryFacts[country].centre, middle);
  const country = countries.reduce((nearest, other) => (away(other) < away(nearest) ? other : nearest));
  return {
    country,
    zoom,
    corner: toMetres(country, place),
    metresPerPoint: worldWidth(country) / count / TILE_SIZE,
  };
}
