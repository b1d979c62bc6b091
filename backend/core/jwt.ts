/*
 * Signs and reads HS256 tokens with a shared secret. Reading computes the signature again over the
 * first two parts exactly as received, and gives the claims only if it matches. Checking `exp` and
 * `token_use` is left to the caller.
 */
import { createHmac, timingSafeEqual } from 'node:crypto';
import { z } from 'zod';

const claims = z.looseObject({
  sub: z.string(),
  iat: z.int(),
  exp: z.int(),
  token_use: z.enum(['id', 'access']),
  /** The session from which the token came. */
  origin_jti: z.string().optional(),
});

type Claims = z.infer<typeof claims>;

const encode = (value: unknown) => Buffer.from(JSON.stringify(value)).toString('base64url');
const sign = (text: string, secret: string) => createHmac('sha256', secret).update(text).digest();

export function signToken(payload: Claims, secret: string) {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(payload)}`;
  return `${text}.${sign(text, secret).toString('base64url')}`;
}

/** The claims of a token that this secret has signed, be it expired or not. */
export function readToken(token: string, secret: string): Claims | undefined {
  const [header = '', payload = '', signature = ''] = token.split('.');
  const given = Buffer.from(signature, 'base64url');
  const right = sign(`${header}.${payload}`, secret);
  // `timingSafeEqual` throws for buffers of different lengths, so the lengths are compared first.
  if (given.length !== right.length || !timingSafeEqual(given, right)) return undefined;
  // The payload is parsed only once its signature matches; signed claims of the wrong shape throw.
  return claims.parse(JSON.parse(Buffer.from(payload, 'base64url').toString()));
}
