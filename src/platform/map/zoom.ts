/** How near a map is when a phone's width shows so many degrees. */
export const zoomFor = (span: number) => Math.log2(400 / span);
