import { COUNTRY_CODE, COUNTRY_CODE_SYMBOL, PHONE_LENGTH } from '@constants/formFields';

/**
 * Formats a phone number without what people write between its digits, and adds the country's calling code if it is
 * missing. All digits are kept.
 */
export const withCountryCode = (typed: string) => {
  const phone = typed.replace(/[\s().-]/g, '').replace(/^00/, COUNTRY_CODE_SYMBOL);
  if (phone.startsWith(COUNTRY_CODE_SYMBOL)) return phone;
  const international = COUNTRY_CODE_SYMBOL + phone;
  const isComplete = international.startsWith(COUNTRY_CODE) && international.length === PHONE_LENGTH;
  return isComplete ? international : COUNTRY_CODE + phone;
};
