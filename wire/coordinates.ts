import { z } from 'zod';

/** A number or its text, within the limits of a coordinate. */
const within = (limit: number) =>
  z
    .union([z.number(), z.string().regex(/^-?\d+(\.\d+)?$/)])
    .refine(value => Math.abs(Number(value)) <= limit, 'is on no map');

export const latitude = within(90);
export const longitude = within(180);
