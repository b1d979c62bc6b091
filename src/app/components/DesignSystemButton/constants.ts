export const OPACITIES = { DISABLED: 0.25, DEFAULT: 0.9 };

export const LOADING_SIZE = { SMALL: 'small' } as const;

export const VARIANTS = [
  'small',
  'large',
  'basil',
  'grey',
  'error',
  'success',
  'warning',
  'sauce',
  'dough',
  'garlic',
  'pepperoncini',
  'white',
  'black',
  'primary',
  'secondary',
  'uppercase',
  'disabled',
  'off',
  'borderless',
  'borderRadiusNone',
  'borderTransparent',
  'left',
  'center',
  'right',
  'link',
] as const;

export type ButtonVariant = (typeof VARIANTS)[number];
