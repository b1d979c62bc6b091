/** The light of a colour, from 0 to 1. */
const lightOf = (hex: string) =>
  [1, 3, 5].reduce((sum, at) => sum + Number.parseInt(hex.slice(at, at + 2), 16), 0) / 765;

/** A drawing in two tones, for grounds on which something else is to be read. */
export const inTones = (fragment: string, light: string, dark: string) =>
  fragment.replace(/#[0-9a-f]{6}/gi, hex => (lightOf(hex) > 0.55 ? light : dark));
