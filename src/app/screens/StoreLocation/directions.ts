/*
 * Builds a directions link from two coordinates and opens it, choosing the Google Maps address
 * when that app's scheme can be opened and the Apple Maps address otherwise.
 */
import { links } from '@platform/links';
import type { Position } from '@platform/location';

const IOS_GOOGLE_SCHEMA = 'comgooglemapsurl:';

/**
 * Latitude comes before longitude: from 1,2 to 3,4 gives ?saddr=1,2&daddr=3,4.
 */
const queryOf = (from: Position, to: Position) =>
  `?saddr=${from.latitude},${from.longitude}&daddr=${to.latitude},${to.longitude}`;

const buildGoogleMapsFromToUrl = (from: Position, to: Position) =>
  `https://www.google.com/maps${queryOf(from, to)}`;

const buildAppleMapsFromToUrl = (from: Position, to: Position) =>
  `https://maps.apple.com/${queryOf(from, to)}`;

/** Opens directions between two places in a maps app. Rejects if there is none. */
export const openMapsWithDirections = async (from: Position, to: Position) => {
  const hasGoogle = await links.canOpen(IOS_GOOGLE_SCHEMA);
  await links.open((hasGoogle ? buildGoogleMapsFromToUrl : buildAppleMapsFromToUrl)(from, to));
};
