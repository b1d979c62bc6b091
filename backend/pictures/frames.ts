import type { PictureCategory } from '../../wire/sets';

export const pictureSizes = ['small', 'medium', 'large'] as const;
export type PictureSize = (typeof pictureSizes)[number];

export interface Frame {
  width: number;
  height: number;
  /** The height of the visible part, in units of the drawings. Products are at most 96 high. */
  sight: number;
  /** The same height for pictures of a pizza. */
  sightOfPizza?: number;
  /** How far the product is above the middle. */
  raised?: number;
  /** The distance of the ingredients around a pizza from its middle; absent if only the product fits. */
  beside?: readonly [x: number, y: number];
}

const square: Frame = { width: 300, height: 300, sight: 110 };
/** The app shows this size in circles and in strips. A product that isn't round must fit into both. */
const small: Frame = { ...square, sight: 140, sightOfPizza: 110 };
const row: Frame = { width: 800, height: 300, sight: 110, sightOfPizza: 48, beside: [56, 13] };
/** The app covers the lower part of this picture with a fade or a card. */
const header: Frame = { width: 375, height: 300, sight: 156, raised: 24, beside: [76, 15] };

export const frames: Record<PictureCategory, Record<PictureSize, Frame>> = {
  photo: { small, medium: row, large: square },
  photo_app: { small: square, medium: square, large: square },
  pizza_edit: { small: square, medium: { ...header, width: 420 }, large: header },
  icon: { small: square, medium: square, large: header },
};
