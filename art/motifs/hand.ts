import { darker, palette } from '../palette';

const tones = (steps: number) =>
  [darker(palette.dough500, steps), darker(palette.dough500, steps + 1)] as const;

/** The skin colours, each with its shade. */
export const skins = { light: tones(1), dark: tones(3) };

/**
 * A hand that reaches in from the upper right, and holds something at 0, 0 between two fingers. The arm is about 60
 * long.
 */
export const hand = (skin: keyof typeof skins = 'light', sleeve: string = palette.white) => {
  const [light, shade] = skins[skin];
  const line = (d: string, width: number, color: string) =>
    `<path d="${d}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" fill="none"/>`;
  return (
    line('M20-18 46-44', 16, light) +
    line('M13-10 18 2M21-10 24 3', 8, shade) +
    `<path d="M9-19c5-9 16-10 23-4s8 15 2 21-15 6-20 1-9-11-5-18z" fill="${light}"/>` +
    line('M16-21 5-16 2-5', 8.5, light) +
    line('M24-5 15-1 7 2', 11, shade) +
    line('M25-6 15-2 6 0', 8.5, light) +
    `<path d="m35-47 12 12 24-24-12-12z" fill="${sleeve}" stroke="${sleeve}" stroke-width="7" stroke-linejoin="round"/>`
  );
};
