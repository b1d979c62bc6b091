import { isIos } from '@constants/device';
import { links } from '@platform/links';
import type { Position } from '@services/delivery';

const IOS_GOOGLE_SCHEMA = 'comgooglemapsurl:';
const GOOGLE_MAPS = 'https://www.google.com/maps';
const APPLE_MAPS = 'https://maps.apple.com/';

const queryOf = (start: Position, end: Position) =>
  `?saddr=${start.latitude},${start.longitude}&daddr=${end.latitude},${end.longitude}`;

/** Opens the way from one place to another in an app for maps. Rejects where none can be opened. */
export const openMapsWithDirections = async (start: Position, end: Position) => {
  const hasGoogle = !isIos || (await links.canOpen(IOS_GOOGLE_SCHEMA));
  await links.open((hasGoogle ? GOOGLE_MAPS : APPLE_MAPS) + queryOf(start, end));
};
