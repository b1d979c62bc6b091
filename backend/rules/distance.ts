export interface Point {
  latitude: number;
  longitude: number;
}

const KM_PER_DEGREE = 111.2;

/** Returns a distance in kilometres. Within a city, the curvature of the earth doesn't matter. */
export function distance(a: Point, b: Point) {
  const north = a.latitude - b.latitude;
  const east = (a.longitude - b.longitude) * Math.cos((a.latitude * Math.PI) / 180);
  return Math.hypot(north, east) * KM_PER_DEGREE;
}

const pointOf = ({ latitude, longitude }: { latitude: string; longitude: string }): Point => ({
  latitude: Number(latitude),
  longitude: Number(longitude),
});

/** Lists the places within `reach` kilometres, the nearest first. */
export const nearest = <T extends { latitude: string; longitude: string }>(
  places: readonly T[],
  from: Point,
  reach = Number.POSITIVE_INFINITY,
): T[] =>
  places
    .map(place => ({ place, away: distance(pointOf(place), from) }))
    .filter(({ away }) => away <= reach)
    .sort((a, b) => a.away - b.away)
    .map(({ place }) => place);
