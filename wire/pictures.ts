/*
 * Types a picture and its three thumbnail sizes, without a runtime check.
 */
import type { PictureCategory } from './sets';

export interface Picture {
  id: number;
  key: string;
  category: PictureCategory;
  url: string;
  thumbnails: { small: string; medium: string; large: string };
}
