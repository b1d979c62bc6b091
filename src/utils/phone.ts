import { COUNTRY_CODE, COUNTRY_CODE_SYMBOL, PHONE_LENGTH } from '@constants/formFields';

/** A phone number with the country's calling code before it. */
export const withCountryCode = (phone: string) => {
  if (phone.includes(COUNTRY_CODE)) return phone;
  const digits = phone.replace(COUNTRY_CODE_SYMBOL, '');
  const international = COUNTRY_CODE_SYMBOL + digits;
  const isComplete = international.startsWith(COUNTRY_CODE) && international.length === PHONE_LENGTH;
  return isComplete ? international : `${COUNTRY_CODE}${digits}`.slice(0, PHONE_LENGTH);
};
