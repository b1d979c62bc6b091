import type { Context } from 'hono';
import { z } from 'zod';
import { countries } from '../../wire/sets';
import { readBody } from '../core/body';
import { check } from '../core/check';

const named = z.object({ country: z.enum(countries).default('cl') });

export const countryInQuery = (c: Context) => check(named, c.req.query()).country;

/** Reads the country from the query or the body, and returns it with the rest of the body. */
export async function readChange(c: Context) {
  const body = await readBody(c.req.raw);
  const { country, ...rest } = check(z.looseObject({ country: z.enum(countries).optional() }), body ?? {});
  return { country: country ?? countryInQuery(c), body: rest };
}
