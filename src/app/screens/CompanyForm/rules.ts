import {
  billingNameValidation,
  emailValidation,
  nameValidation,
  phoneValidation,
  requiredText,
} from '@components/formRules';
import { byCountry } from '@constants/countries';
import { COUNTRY_CODE, type ELECTRONIC_BILL_FIELDS } from '@constants/formFields';
import { ID_NUMBER_VALIDATION, NAME_MAX_LENGTH, postcodeRegex } from '@constants/validation';
import type { CompanyValues } from '@state/auth/account/companies';
import { strings as app } from '@translations/app';
import { validateNIF, validateNIT, validateRUC } from '@utils/taxNumbers';
import type { KeyboardTypeOptions } from 'react-native';
import { type AnyObject, mixed, type ObjectSchema, object, type StringSchema, string } from 'yup';
import { strings } from './strings';

type Field = (typeof ELECTRONIC_BILL_FIELDS)[keyof typeof ELECTRONIC_BILL_FIELDS];

const everywhere: readonly Field[] = [
  'name',
  'identificationType',
  'identificationNumber',
  'phone',
  'tradeName',
  'email',
  'active',
];
const withAddress: readonly Field[] = [...everywhere, 'faxNumber', 'textAddress', 'city', 'postcode'];

/** The data that a company's bill needs. Some countries have no such bills. */
const fields = byCountry<readonly Field[]>(
  { cr: everywhere, pt: withAddress, gt: withAddress, pa: withAddress },
  [],
);

export const FIELDS_BY_COUNTRY: Partial<Record<string, true>> = Object.fromEntries(
  fields.map(field => [field, true]),
);

export const OFFSET_KEYBOARD = 20;

/** The kinds of identification. The backend knows them by their labels. */
export const ID_TYPES = {
  PHYSICAL_ID: strings.PHYSICAL_ID(),
  LEGAL_ID: strings.LEGAL_ID(),
  DIMEX: strings.DIMEX(),
  NITE: strings.NITE(),
  NIF: strings.NIF(),
  NIT: strings.NIT(),
  RUC: strings.RUC(),
};

export const ID_TYPES_LIST = byCountry(
  {
    cr: [ID_TYPES.PHYSICAL_ID, ID_TYPES.LEGAL_ID, ID_TYPES.DIMEX, ID_TYPES.NITE],
    pt: [ID_TYPES.NIF],
    gt: [ID_TYPES.NIT],
    pa: [ID_TYPES.RUC],
  },
  [],
).map(title => ({ title }));

const address = byCountry(
  Object.fromEntries(
    (['pt', 'gt', 'pa'] as const).map(country => [country, { textAddress: '', city: '', postcode: '' }]),
  ),
  {},
);

const [firstType] = ID_TYPES_LIST;

/** The values for a new company. */
export const initialValues = {
  name: '',
  identificationType: byCountry({ gt: firstType, pa: firstType }, undefined) ?? '',
  identificationNumber: '',
  phone: COUNTRY_CODE,
  faxNumber: COUNTRY_CODE,
  tradeName: '',
  email: '',
  active: false,
  ...address,
} as CompanyValues;

const idNumber = requiredText(typed => typed.replace(/\s/g, '').toUpperCase());

const withLength = idNumber
  .min(ID_NUMBER_VALIDATION.min, () => app.INVALID_DESCRIPTION_MIN(ID_NUMBER_VALIDATION.min))
  .max(ID_NUMBER_VALIDATION.max, () => app.INVALID_DESCRIPTION_MAX(ID_NUMBER_VALIDATION.max));

const checked = (rule: StringSchema, isValid: (value: string | undefined) => boolean) =>
  rule.test('id-number', () => app.INVALID_ID_NUMBER(), isValid);

const postcode = requiredText(typed => typed.replace(/\D/g, '').replace(/^(\d{4})(\d{3})/, '$1-$2'));

const addressLine = requiredText().max(NAME_MAX_LENGTH, () => app.INVALID_DESCRIPTION_MAX(NAME_MAX_LENGTH));

const chosen = mixed().test('chosen', () => app.REQUIRED_VALIDATION(), Boolean);

const shared = {
  name: billingNameValidation,
  phone: phoneValidation,
  tradeName: billingNameValidation,
  email: emailValidation,
  /** Only Portugal's bills need one. A calling code alone is none. */
  faxNumber: string()
    .nullable()
    .transform((typed: string | null) => (typed === COUNTRY_CODE ? '' : typed)),
};

const rules: AnyObject = byCountry<AnyObject>(
  {
    pt: {
      ...shared,
      identificationType: chosen,
      identificationNumber: checked(idNumber, validateNIF),
      faxNumber: phoneValidation,
      textAddress: addressLine,
      city: nameValidation,
      postcode: postcode.matches(postcodeRegex, () => app.INVALID_POSTCODE()),
    },
    gt: {
      ...shared,
      identificationNumber: checked(withLength, validateNIT),
      textAddress: addressLine,
      postcode,
    },
    pa: {
      ...shared,
      identificationNumber: checked(withLength, validateRUC),
      textAddress: addressLine,
      postcode,
    },
  },
  { ...shared, identificationType: chosen, identificationNumber: withLength },
);

export const validationSchema = object(rules) as unknown as ObjectSchema<CompanyValues>;

/** The keyboard for identification numbers. Those of Guatemala and Panama can contain letters. */
export const ID_NUMBER_KEYBOARD = byCountry<KeyboardTypeOptions>(
  { gt: 'default', pa: 'default' },
  'phone-pad',
);
