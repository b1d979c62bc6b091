/** Converts a height in degrees to the zoom level at which it fits into the map. */
export const zoomFor = (span: number) => Math.log2(290 / span);
