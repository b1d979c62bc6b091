import {
  createHash,
  createHmac,
  getDiffieHellman,
  hkdfSync,
  randomBytes,
  timingSafeEqual,
} from 'node:crypto';

/**
 * The Secure Remote Password check of a user pool: both sides prove that they know the password, and
 * neither sends it.
 */
const N = fromBytes(getDiffieHellman('modp15').getPrime());
const g = 2n;
const k = hash(padded(N), padded(g));

function fromBytes(bytes: Uint8Array) {
  return BigInt(`0x${Buffer.from(bytes).toString('hex')}`);
}

/** Big-endian, with a zero byte in front when the first bit is set. */
function padded(value: bigint) {
  const digits = value.toString(16);
  const even = digits.length % 2 ? `0${digits}` : digits;
  return Buffer.from(/^[89a-f]/.test(even) ? `00${even}` : even, 'hex');
}

function hash(...parts: (Uint8Array | string)[]) {
  const sum = createHash('sha256');
  for (const part of parts) sum.update(part);
  return fromBytes(sum.digest());
}

function power(base: bigint, exponent: bigint) {
  let result = 1n;
  let factor = base % N;
  for (let rest = exponent; rest > 0n; rest >>= 1n) {
    if (rest & 1n) result = (result * factor) % N;
    factor = (factor * factor) % N;
  }
  return result;
}

/** Whether a password has at least eight characters, with a small letter, a capital letter, a digit and a symbol. */
export const isStrongPassword = (password: string) =>
  password.length >= 8 && [/[a-z]/, /[A-Z]/, /\d/, /[^a-z\d\s]/i].every(kind => kind.test(password));

export interface StoredPassword {
  salt: string;
  verifier: string;
}

/** Calculates what the server stores in place of the password. `pool` is the part of the pool's id after the "_". */
function verifierOf(pool: string, userId: string, password: string, salt: bigint) {
  const inner = createHash('sha256').update(`${pool}${userId}:${password}`).digest();
  return power(g, hash(padded(salt), inner));
}

export function storePassword(
  pool: string,
  userId: string,
  password: string,
  salt: Uint8Array = randomBytes(16),
): StoredPassword {
  const s = fromBytes(salt);
  return { salt: s.toString(16), verifier: verifierOf(pool, userId, password, s).toString(16) };
}

export function isPassword(pool: string, userId: string, password: string, stored: StoredPassword) {
  const verifier = verifierOf(pool, userId, password, BigInt(`0x${stored.salt}`));
  return verifier === BigInt(`0x${stored.verifier}`);
}

/** What the server stores between the challenge and the customer's answer. The numbers are hexadecimal. */
export interface Challenge {
  secretBlock: string;
  clientPublic: string;
  serverSecret: string;
  serverPublic: string;
}

/** Creates the server's challenge. Returns undefined for public numbers with which anybody could sign in. */
export function challenge(stored: StoredPassword, clientPublic: string): Challenge | undefined {
  if (!/^[0-9a-f]+$/i.test(clientPublic) || BigInt(`0x${clientPublic}`) % N === 0n) return undefined;
  const b = fromBytes(randomBytes(32));
  const B = (k * BigInt(`0x${stored.verifier}`) + power(g, b)) % N;
  return {
    secretBlock: randomBytes(64).toString('base64'),
    clientPublic,
    serverSecret: b.toString(16),
    serverPublic: B.toString(16),
  };
}

interface Claim {
  timestamp: string;
  signature: string;
}

export function isRightClaim(
  pool: string,
  userId: string,
  stored: StoredPassword,
  { secretBlock, clientPublic, serverSecret, serverPublic }: Challenge,
  { timestamp, signature }: Claim,
) {
  const A = BigInt(`0x${clientPublic}`);
  const u = hash(padded(A), padded(BigInt(`0x${serverPublic}`)));
  const S = power(A * power(BigInt(`0x${stored.verifier}`), u), BigInt(`0x${serverSecret}`));
  const key = Buffer.from(hkdfSync('sha256', padded(S), padded(u), 'Caldera Derived Key', 16));
  const right = createHmac('sha256', key)
    .update(`${pool}${userId}`)
    .update(Buffer.from(secretBlock, 'base64'))
    .update(timestamp)
    .digest();
  const given = Buffer.from(signature, 'base64');
  return given.length === right.length && timingSafeEqual(given, right);
}
