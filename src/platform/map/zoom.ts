/** How near a map is that shows so many degrees also from top to bottom, where it has less room. */
export const zoomFor = (span: number) => Math.log2(290 / span);
