/** The opacity of an element while it is pressed. */
export const activeOpacities = { DEFAULT: 0.8, BORDERLESS: 0.2, NONE: 1 };
