/** Returns a random number from 0 to 1, which is always the same for the same seeds. */
export function chance(...seeds: readonly number[]) {
  let hash = 0x9e3779b9;
  for (const seed of seeds) {
    hash = Math.imul(hash ^ seed, 0x85ebca6b);
    hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
    hash ^= hash >>> 16;
  }
  return (hash >>> 0) / 2 ** 32;
}

/** Returns a function that gives a new random number at each call. */
export function chances(...seeds: readonly number[]) {
  let drawn = 0;
  return () => {
    drawn += 1;
    return chance(...seeds, drawn);
  };
}
