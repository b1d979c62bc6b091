import { arrayToObject } from '@utils/records';
import { i18n } from '../i18n';
import { strings } from '.';

type Code = number | string | undefined;

const keyOf = (code: Code) => `home:e${code}`;

export const hasErrorText = (code: Code) => i18n.has(keyOf(code));

/** Whether an error's sentence needs a value, such as a product's name. */
export const needsValue = (code: Code) => i18n.t(keyOf(code)).includes('{{0}}');

/** Returns the sentence for an error code, or a general one if the code has none. */
export const errorText = (code: Code, ...values: unknown[]): string =>
  hasErrorText(code) ? i18n.t(keyOf(code), arrayToObject(values)) : strings.E9999();
