/** For what shows its focus otherwise, or takes it only in place of its content; browsers would draw a frame. */
export const withoutOutline: object = { outlineStyle: 'none' };
