// Written by `npm run pictures`.
export const pictures = {
  arrow_down: require('./arrow_down.svg') as number,
  arrow_up: require('./arrow_up.svg') as number,
  header_close: require('./header_close.svg') as number,
  ic_delete: require('./ic_delete.svg') as number,
  ic_delete_bin: require('./ic_delete_bin.svg') as number,
  ic_error_warning: require('./ic_error_warning.svg') as number,
  ic_maintenance: require('./ic_maintenance.svg') as number,
  ic_network_error: require('./ic_network_error.svg') as number,
  ic_no_list: require('./ic_no_list.svg') as number,
  ic_top_bar: require('./ic_top_bar.svg') as number,
  ic_visibility: require('./ic_visibility.svg') as number,
  ic_visibility_off: require('./ic_visibility_off.svg') as number,
  img_pizzabox_placeholder: require('./img_pizzabox_placeholder.svg') as number,
  list_note: require('./list_note.svg') as number,
  new_img_pizzabox_placeholder: require('./img_pizzabox_placeholder.svg') as number,
  sheet_back: require('./sheet_back.svg') as number,
  sheet_close: require('./sheet_close.svg') as number,
  tick: require('./tick.svg') as number,
};

export type PictureName = keyof typeof pictures;
