/** Removes the browser's focus frame from elements that show their focus in another way. */
export const withoutOutline: object = { outlineStyle: 'none' };
