/**
 * Finds the text that belongs to a value of the backend, if there is one. Texts are read when asked for,
 * since the server may replace them.
 */
export const textLookup = (texts: Readonly<Record<string, () => string>>) => {
  const lookups = new Map(Object.entries(texts));
  return (value: string | null | undefined) => lookups.get(value ?? '')?.();
};
