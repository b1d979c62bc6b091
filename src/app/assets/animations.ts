/** The app's vector animations, for the player of phones. */
export const animations = {
  pizza_box: require('./pizza_box.json') as object,
  order_progress: require('./order_progress.json') as object,
  ic_welcome_world: require('./ic_welcome_world.json') as object,
};
