/** A picture of a product, an offer or an ingredient. `category` tells for which use it was cropped. */
export interface Picture {
  id: number;
  url: string;
  key?: string;
  /** The picture's use. Pictures in orders have neither this field nor thumbnails. */
  category?: string;
  thumbnails?: { small: string; medium: string; large: string };
}
