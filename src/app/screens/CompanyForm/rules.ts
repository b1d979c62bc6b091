import {
  billingNameValidation,
  emailValidation,
  nameValidation,
  phoneValidation,
} from '@components/formRules';
import { byCountry } from '@constants/countries';
import { COUNTRY_CODE, type ELECTRONIC_BILL_FIELDS } from '@constants/formFields';
import { ID_NUMBER_VALIDATION, POSTCODE_LENGTH, postcodeRegex } from '@constants/validation';
import type { CompanyValues } from '@state/auth/account/companies';
import { strings as app } from '@translations/app';
import { validateNIF, validateNIT, validateRUC } from '@utils/taxNumbers';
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

/** What a bill needs to name of a company. Some countries have no such bills. */
const fields = byCountry<readonly Field[]>(
  { cr: everywhere, pt: withAddress, gt: withAddress, pa: withAddress },
  [],
);

export const FIELDS_BY_COUNTRY: Partial<Record<string, true>> = Object.fromEntries(
  fields.map(field => [field, true]),
);

export const OFFSET_KEYBOARD = 20;

/** The kinds of identification, known everywhere by their labels. */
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

/** A new company. */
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

const required = () => string().required(() => app.REQUIRED_VALIDATION());

const withLength = required()
  .min(ID_NUMBER_VALIDATION.min, () => app.INVALID_DESCRIPTION_MIN(ID_NUMBER_VALIDATION.min))
  .max(ID_NUMBER_VALIDATION.max, () => app.INVALID_DESCRIPTION_MAX(ID_NUMBER_VALIDATION.max));

const checked = (rule: StringSchema, isValid: (value: string | undefined) => boolean) =>
  rule.test('id-number', () => app.INVALID_ID_NUMBER(), isValid);

const chosen = mixed().test('chosen', () => app.REQUIRED_VALIDATION(), Boolean);

const shared = {
  name: billingNameValidation,
  phone: phoneValidation,
  tradeName: billingNameValidation,
  email: emailValidation,
};

const rules: AnyObject = byCountry<AnyObject>(
  {
    pt: {
      ...shared,
      identificationType: chosen,
      identificationNumber: checked(required(), validateNIF),
      faxNumber: phoneValidation,
      textAddress: required(),
      city: nameValidation,
      postcode: required().matches(postcodeRegex, () => app.INVALID_POSTCODE()),
    },
    gt: {
      ...shared,
      identificationNumber: checked(withLength, validateNIT),
      textAddress: required(),
      postcode: required(),
    },
    pa: {
      ...shared,
      identificationNumber: checked(withLength, validateRUC),
      textAddress: required(),
      postcode: required(),
    },
  },
  { ...shared, identificationType: chosen, identificationNumber: withLength },
);

export const validationSchema = object(rules) as unknown as ObjectSchema<CompanyValues>;

export const formatPostcode = (text: string) =>
  text
    .replace(/\D/g, '')
    .slice(0, POSTCODE_LENGTH)
    .replace(/^(\d{4})(\d{3})/, '$1-$2');

export const formatIdentificationNumber = (text: string) => text.replace(/\s/g, '').toUpperCase();

/** Only Panama's numbers hold letters. */
export const getIdFieldKeyboardType = (typeLabel: string | undefined) =>
  typeLabel === ID_TYPES.RUC ? 'default' : 'phone-pad';
