import { i18n } from '../i18n';
import { strings } from '.';

/** The sentence for the code of a failed answer: the generic one where that code has none. */
export const errorText = (code: number | string | undefined, ...values: unknown[]): string => {
  const key = `home:e${code}`;
  return i18n.has(key) ? i18n.t(key, { ...values }) : strings.E9999();
};
