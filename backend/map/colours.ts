import { palette } from '../../art/palette';

/** The map's colours, which are between those of the palette. */
export const colours = {
  land: '#f4efe6',
  field: '#e9efd9',
  house: '#e8dfd0',
  grass: '#cfe6c3',
  tree: '#a9cf9c',
  path: '#f3f6ea',
  water: '#aadcdc',
  waterName: '#3c7f7a',
  road: palette.white,
  roadEdge: '#ddd5c7',
  mainRoad: '#ffe2a0',
  mainRoadEdge: '#e3b865',
  name: palette.doveGray,
} as const;
