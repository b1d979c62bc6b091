import { cardCodeValidation } from '@components/formRules';
import { CREDIT_CARD_FORM_FIELDS } from '@constants/formFields';
import { CARD_TYPE, PAYMENT_METHODS } from '@constants/payments';
import { cardExpiryRegex, cardNumberRegex } from '@constants/validation';
import { strings as app } from '@translations/app';
import { now } from '@utils/clock';
import { onlyNumbers } from '@utils/texts';
import { object, string } from 'yup';
import { strings } from './strings';

const { CARD_NUMBER, EXPIRATION_DATE, CODE } = CREDIT_CARD_FORM_FIELDS;

/** The lengths of the fields, including spaces and the slash. */
export const VALIDATION_SETTINGS = {
  [CARD_NUMBER]: { min: 16, max: 19, regex: cardNumberRegex },
  [EXPIRATION_DATE]: { min: 4, max: 5, regex: cardExpiryRegex },
};

export const initialValues = { [CARD_NUMBER]: '', [EXPIRATION_DATE]: '', [CODE]: '' };

/** Whether the form lists the accepted cards. */
export const SHOW_CARD_NOT_ALLOWED = CARD_TYPE === PAYMENT_METHODS.POWERTRANZ;

const formatCardNumber = (text: string) => {
  const digits = onlyNumbers(text).slice(0, 16);
  return digits.length < 4 ? text : digits.replace(/.{4}(?=.)/g, '$& ');
};

const formatExpiryDate = (text: string) =>
  onlyNumbers(text)
    .slice(0, 4)
    .replace(/^(..)(..)$/, '$1/$2');

/** Formats each field when the customer leaves it. */
export const fieldFormatter = {
  [CARD_NUMBER]: formatCardNumber,
  [EXPIRATION_DATE]: formatExpiryDate,
};

/** Converts month and year to year and month, as the backend expects. */
export const rearrangeExpiryNumbers = (text: string) => {
  const digits = onlyNumbers(text);
  return digits.slice(2, 4) + digits.slice(0, 2);
};

const fieldRule = ({ min, max, regex }: (typeof VALIDATION_SETTINGS)[keyof typeof VALIDATION_SETTINGS]) =>
  string()
    .required(() => app.REQUIRED_VALIDATION())
    .matches(regex, () => app.INVALID_SPECIAL_CHARACTERS())
    .min(min, () => app.INVALID_DESCRIPTION_MIN(min))
    .max(max, () => app.INVALID_DESCRIPTION_MAX(max));

const EXPIRY_DIGITS = 4;

/** Whether the card is still valid, which it is until the end of its month. */
const isToCome = (text: string) => {
  const month = Number(onlyNumbers(text).slice(0, 2));
  const end = new Date(2000 + Number(onlyNumbers(text).slice(2)), month);
  return month >= 1 && month <= 12 && end > now();
};

/** Returns the form's rules. Only guests must enter the security code here. */
export const cardSchema = (hasCode: boolean) =>
  object({
    [CARD_NUMBER]: fieldRule(VALIDATION_SETTINGS[CARD_NUMBER]),
    [EXPIRATION_DATE]: fieldRule(VALIDATION_SETTINGS[EXPIRATION_DATE])
      .test(
        'digits',
        () => app.INVALID_DESCRIPTION_MIN(EXPIRY_DIGITS),
        text => onlyNumbers(text).length === EXPIRY_DIGITS,
      )
      .test('date', () => strings.INVALID_EXPIRATION_DATE(), isToCome),
    [CODE]: hasCode ? cardCodeValidation : string().ensure(),
  });
