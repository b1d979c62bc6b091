import { arrayToObject } from '@utils/records';
import { i18n } from '../i18n';
import { strings } from '.';

type Code = number | string | undefined;

const keyOf = (code: Code) => `home:e${code}`;

export const hasErrorText = (code: Code) => i18n.has(keyOf(code));

/** Whether the sentence for a code has to be told something of that one case. */
export const needsValue = (code: Code) => i18n.t(keyOf(code)).includes('{{0}}');

/** The sentence for the code of a failed answer: the generic one where that code has none. */
export const errorText = (code: Code, ...values: unknown[]): string =>
  hasErrorText(code) ? i18n.t(keyOf(code), arrayToObject(values)) : strings.E9999();
