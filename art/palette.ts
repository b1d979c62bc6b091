import { colors } from '../src/app/theme/colors';

const pick = <Name extends keyof typeof colors>(...names: Name[]) =>
  Object.fromEntries(names.map(name => [name, colors[name]])) as Record<Name, string>;

/** The only colours of the drawings, together with darker shades of them. */
// biome-ignore format: one line for each role
export const palette = pick(
  'basil500', 'basil400', 'basil50',
  'oceanGreen', 'oceanGreenSoft', 'success500',
  'grey500', 'doveGray', 'grey300', 'dustyGray', 'alto', 'separator', 'white',
  'red', 'error500', 'crimson', 'tagDangerTextColor',
  'warning700', 'dough500', 'dough700',
  'warning500', 'sauce500',
  'pepperoncini500', 'garlic500', 'garlic200',
  'loyaltyBronze', 'loyaltyBronzeDark', 'loyaltySilver', 'loyaltySilverDark', 'loyaltyGold', 'loyaltyGoldDark',
);

/** The parts of red, green and blue that remain at each step. Colours become warmer as they become darker. */
const STEP = [0.9, 0.8, 0.7] as const;

const channels = (hex: string) => [1, 3, 5].map(at => Number.parseInt(hex.slice(at, at + 2), 16));

const toHex = (values: readonly number[]) =>
  `#${values.map(value => Math.round(value).toString(16).padStart(2, '0')).join('')}`;

/** Returns a darker shade of a colour, for shadows and for food that was baked longer. */
export const darker = (hex: string, steps = 1) =>
  toHex(channels(hex).map((value, i) => value * (STEP[i] ?? 1) ** steps));

/** Mixes two colours. `share` is the second colour's part, from 0 to 1. */
export const mixed = (hex: string, other: string, share: number) => {
  const stirredIn = channels(other);
  return toHex(channels(hex).map((value, i) => value * (1 - share) + (stirredIn[i] ?? 0) * share));
};
