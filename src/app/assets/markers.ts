/** Markers for phones' maps, which want bitmaps; written by `npm run pictures`. */
export const markers = {
  map_pin: require('./markers/map_pin.png') as number,
  marker_store: require('./markers/marker_store.png') as number,
  marker_courier: require('./markers/marker_courier.png') as number,
  marker_end: require('./markers/marker_end.png') as number,
};
