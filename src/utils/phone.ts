import { COUNTRY_CODE, COUNTRY_CODE_SYMBOL, FIELDS, PHONE_LENGTH } from '@constants/formFields';

const withCountryCode = (phone: string) => {
  if (phone.includes(COUNTRY_CODE)) return phone;
  const digits = phone.replace(COUNTRY_CODE_SYMBOL, '');
  const international = COUNTRY_CODE_SYMBOL + digits;
  const isComplete = international.startsWith(COUNTRY_CODE) && international.length === PHONE_LENGTH;
  return isComplete ? international : `${COUNTRY_CODE}${digits}`.slice(0, PHONE_LENGTH);
};

/** Puts the country's calling code before the phone number that a form's field was left with. */
export const handlePhoneFormatChange = (
  phone: string | undefined,
  setFieldValue: (field: typeof FIELDS.PHONE, value: string) => void,
) => {
  const formatted = withCountryCode(phone ?? '');
  if (formatted !== phone) setFieldValue(FIELDS.PHONE, formatted);
};
