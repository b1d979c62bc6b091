/**
 * Holds the app's palette and a helper that makes its colours translucent. The scales pair these
 * steps with their shades by position, so both must keep the same order and length. The compiler
 * doesn't count the shades: with only nine of them, step 900 would be `undefined` although its
 * type says string. The finished scales are spread into `colors` next to the single named colours,
 * so both kinds are read from one object.
 */
const STEPS = [50, 100, 200, 300, 400, 500, 600, 700, 800, 900] as const;
type Step = (typeof STEPS)[number];

/** Creates a colour scale from one colour for each step. Step 500 is the base colour, and lower steps are lighter. */
const scaleOf = <Name extends string>(name: Name, ...shades: string[]) =>
  Object.fromEntries(STEPS.map((step, index) => [`${name}${step}`, shades[index]])) as Record<
    `${Name}${Step}`,
    string
  >;

/** The scales of the design system: `basil500` is the brand's green, `grey500` the colour of plain text. */
// biome-ignore format: one line a scale
export const scaleColors = {
  ...scaleOf('basil', '#eaefea', '#becdbd', '#9eb49d', '#729270', '#577d55', '#2d5d2a', '#295526', '#20421e', '#193317', '#132712'),
  ...scaleOf('grey', '#ebebeb', '#c0c0c0', '#a1a1a1', '#767676', '#5c5c5c', '#333333', '#2e2e2e', '#242424', '#1c1c1c', '#151515'),
  ...scaleOf('error', '#ffe6e6', '#ffb0b0', '#ff8a8a', '#ff5454', '#ff3333', '#ff0000', '#e80000', '#b50000', '#8c0000', '#6b0000'),
  ...scaleOf('success', '#f0f6f2', '#cfe2d6', '#b8d4c2', '#98c0a6', '#84b495', '#65a17a', '#5c936f', '#487257', '#385943', '#2a4433'),
  ...scaleOf('warning', '#fffaf1', '#fff0d2', '#ffe9bc', '#ffdf9e', '#ffd98b', '#ffcf6e', '#e8bc64', '#b5934e', '#8c723d', '#6b572e'),
  ...scaleOf('sauce', '#f1e6e6', '#d3b2b0', '#be8c8a', '#a05854', '#8d3733', '#710500', '#670500', '#500400', '#3e0300', '#2f0200'),
  ...scaleOf('dough', '#fefdfc', '#fcf8f4', '#faf4ef', '#f8f0e8', '#f7ede3', '#f5e8dc', '#dfd3c8', '#aea59c', '#878079', '#67615c'),
  ...scaleOf('garlic', '#fcf9fd', '#f6ecf9', '#f2e3f7', '#ecd6f3', '#e9cef1', '#e3c2ed', '#cfb1d8', '#a18aa8', '#7d6b82', '#5f5164'),
  ...scaleOf('pepperoncini', '#fafde7', '#f0f9b4', '#e9f68f', '#dff25c', '#d9ef3d', '#cfeb0c', '#bcd60b', '#93a709', '#728107', '#576305'),
};

/**
 * Covers the names of the scales only, such as `basil500`, and not single colours such as `white`.
 */
export type ScaleColor = keyof typeof scaleColors;

/**
 * A single colour named like a step of a scale would replace that step, because it is spread in
 * first. The values aren't all hexadecimal: `transparent` and the `rgba(...)` entries don't fit
 * `changeColorOpacity`, which appends digits to the text.
 */
export const colors = {
  ...scaleColors,

  white: '#ffffff',
  black: '#000000',
  transparent: 'transparent',

  oceanGreen: '#3FAE7F',
  oceanGreenDark: '#007e52',
  oceanGreenDarker: '#307E45',
  oceanGreenLight: '#EBF8F2',
  oceanGreenSoft: '#D1ECE0',
  oceanGreenSelected: '#D9EFE5',
  seaGreen: '#2D7C5A',
  darkGreen: '#1A7F37',
  lightBgGreen: '#DAFBE1',
  panache: '#ECF7F2',
  sinbad: '#A7DAC4',
  skeptic: '#C3E6D7',
  crustoPointsGreen: '#2D5D2B',

  thunderbird: '#BA151A',
  red: '#FF0003',
  crimson: '#C84448',
  mojo: '#C84448',
  googleRed: '#db3236',

  raisinBlack: '#262626',
  charcoal: '#414141',
  tundora: '#4A4A4A',
  emperor: '#555454',
  doveGray: '#6F6F6F',
  boulder: '#7D7D7D',
  gray: '#808080',
  dustyGray: '#9B9B9B',
  spunPearl: '#A7A7AA',
  silverChalice: '#B1B0B0',
  silver: '#C5C5C5',
  alto: '#D8D8D8',
  lightGray: '#DDD',
  mercury: '#E4E4E4',
  separator: '#EDEDED',
  gallery: '#EEEEEE',
  wildSand: '#F5F5F5',
  snow: '#FBFBFB',

  orangePeel: '#ED9F00',
  goldenrod: '#F6BB42',
  giftcardOrange: '#F0AD4E',

  loyaltyRed: '#F30000',
  loyaltyRedLight: '#FFE4E4',
  loyaltyGold: '#C1AC66',
  loyaltyGoldDark: '#C98800',
  loyaltySilver: '#B0B0B0',
  loyaltySilverDark: '#86989E',
  loyaltyBronze: '#CD5821',
  loyaltyBronzeDark: '#942007',

  facebookBlue: '#3B5998',

  tagDangerBGColor: '#FFE4E4',
  tagDangerTextColor: '#F30000',

  translucentWildSand: 'rgba(245, 245, 245, 0.95)',
  translucentBlack: 'rgba(0, 0, 0, 0.5)',
  translucentDarkBlack: 'rgba(0, 0, 0, 0.8)',
  moreTranslucentBlack: 'rgba(0, 0, 0, 0.25)',
  barelyTranslucentGray: 'rgba(74, 74, 74, 0.95)',
  translucentGray: 'rgba(125, 125, 125, 0.8)',
  transparentBlack: 'rgba(26, 26, 26, 0)',
  darkGray: 'rgba(26, 26, 26, 0.8)',

  labelGradient1: '#8B6A00',
  labelGradient2: '#F7B500',
  labelGradient3: '#FFDB68',
};

/** Gives a colour in hexadecimal notation an opacity from 0 to 1; any other opacity leaves it as it is. */
export const changeColorOpacity = (color: string, opacity = 0) => {
  // Written as a negation so that NaN, which fails every comparison, also returns the colour
  // unchanged.
  if (!(opacity >= 0 && opacity <= 1)) return color;
  // Doubles each digit of the short notation, since two digits for the opacity can only follow
  // six: '#DDD' becomes '#DDDDDD'.
  const full = color.length === 4 ? color.replace(/[^#]/g, '$&$&') : color;
  // An opacity of 0.5 gives 127.5, rounded down to 127, which is '7f'; 1 gives 'ff'.
  const alpha = Math.floor(255 * opacity).toString(16);
  // Small values have a single digit and need the zero: 0.01 gives '2', which becomes '02'.
  return full + alpha.padStart(2, '0');
};
