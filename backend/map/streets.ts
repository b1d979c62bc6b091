import { streetNames } from '../data/streetNames';
import { chances } from './chance';
import { AVENUE_NAMES, type City, type Ground } from './city';
import { contains, cutOut, distanceTo, inside, type Line, type Quad, sizeOf } from './geometry';

export interface Street extends Line {
  /** The name; absent for short streets. */
  name?: string;
}

export interface Block {
  land: Quad;
  isGarden: boolean;
  seed: number;
}

const GARDENS = 0.035;
/** The share of districts with a regular grid. In the others, the short streets of neighbouring rows don't meet. */
const PLANNED = 0.35;

/** Rotates the corners if necessary, so that the first and the third side are the longer ones. */
const withLongSidesFirst = (land: Quad): Quad => {
  const { width, height } = sizeOf(land);
  const [nw, ne, se, sw] = land;
  return width >= height ? land : [sw, nw, ne, se];
};

/** Divides a district by long streets, with short ones between them. */
export function streetsOf({ country, landmarks }: City, district: Ground) {
  const names = streetNames[country].streets.slice(AVENUE_NAMES);
  const next = chances(district.seed, 5);
  const land = withLongSidesFirst(district.land);
  const { width, height } = sizeOf(land);
  const rows = Math.max(Math.round(height / (70 + next() * 40)), 1);
  const columns = Math.max(Math.round(width / (85 + next() * 50)), 1);
  const disorder = next() < PLANNED ? 0 : 0.7;
  const nameAt = (index: number) => names.at((district.seed * 7 + index) % names.length);

  const residents = landmarks.filter(place => contains(district.land, place));
  const streets: Street[] = [];
  const blocks: Block[] = [];
  for (let row = 0; row < rows; row++) {
    const [top, bottom] = [row / rows, (row + 1) / rows];
    if (row > 0) streets.push({ from: inside(land, 0, top), to: inside(land, 1, top), name: nameAt(row) });
    let left = 0;
    for (let column = 1; column <= columns; column++) {
      const right = column === columns ? 1 : (column + (next() - 0.5) * disorder) / columns;
      const seed = district.seed * 1000 + row * 30 + column;
      const block = cutOut(land, [left, right], [top, bottom]);
      const isGarden = next() < GARDENS && !residents.some(place => contains(block, place));
      blocks.push({ land: block, isGarden, seed });
      if (right < 1) {
        streets.push({ from: inside(land, right, top), to: inside(land, right, bottom) });
      }
      left = right;
    }
  }
  for (const place of residents) {
    const [nearest] = streets
      .filter(({ name }) => name)
      .sort((a, b) => distanceTo(a, place) - distanceTo(b, place));
    if (nearest) nearest.name = place.street;
  }
  return { streets, blocks };
}
