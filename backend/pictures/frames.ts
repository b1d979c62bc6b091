import type { PictureCategory } from '../../wire/sets';

export const pictureSizes = ['small', 'medium', 'large'] as const;
export type PictureSize = (typeof pictureSizes)[number];

export interface Frame {
  width: number;
  height: number;
  /** How much of the table is in sight from top to bottom, where a dish is at most 96 high. */
  sight: number;
  /** The same for a pizza. */
  sightOfPizza?: number;
  /** How far the dish lies above the middle. */
  raised?: number;
  /** Where there is room for more than the dish; so far from the middle of a pizza. */
  beside?: readonly [x: number, y: number];
}

const square: Frame = { width: 300, height: 300, sight: 110 };
/** Shown in circles and in strips. A dish has to fit in both, unless it is round. */
const small: Frame = { ...square, sight: 140, sightOfPizza: 110 };
const row: Frame = { width: 800, height: 300, sight: 110, sightOfPizza: 48, beside: [56, 13] };
/** A fade or a card lies over the lower part. */
const header: Frame = { width: 375, height: 300, sight: 156, raised: 24, beside: [76, 15] };

export const frames: Record<PictureCategory, Record<PictureSize, Frame>> = {
  photo: { small, medium: row, large: square },
  photo_app: { small: square, medium: square, large: square },
  pizza_edit: { small: square, medium: { ...header, width: 420 }, large: header },
  icon: { small: square, medium: square, large: header },
};
