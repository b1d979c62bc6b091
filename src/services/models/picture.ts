/** A picture of a product, an offer or an ingredient. `category` says what it is cut for. */
export interface Picture {
  id: number;
  url: string;
  key?: string;
  /** Orders tell neither this nor other sizes. */
  category?: string;
  thumbnails?: { small: string; medium: string; large: string };
}
