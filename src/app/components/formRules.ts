import { COUNTRY_CODE, INPUT_FOR_VALIDATION, PHONE_LENGTH } from '@constants/formFields';
import {
  billingNameRegex,
  CODE_MAX_LENGTH,
  CODE_MIN_LENGTH,
  COUPON_LENGTH,
  couponRegex,
  emailRegex,
  NAME_MAX_LENGTH,
  NAME_MIN_LENGTH,
  nameRegex,
  numberRegex,
  PASSWORD_MAX_LENGTH,
  PASSWORD_MIN_LENGTH,
  passwordRegex,
  phoneRegex,
  phoneStartsWithCodeRegex,
} from '@constants/validation';
import { strings } from '@translations/app';
import { withCountryCode } from '@utils/phone';
import { filterByProp } from '@utils/records';
import { type AnyObject, boolean, type ObjectSchema, object, string } from 'yup';

// A form shows the message of the first rule that fails, so their order matters.

const required = () => string().required(() => strings.REQUIRED_VALIDATION());

/** A required text. It is tidied before it is checked and sent. */
export const requiredText = (tidy = (typed: string) => typed.trim()) =>
  required().transform((typed: string | null) => typed && tidy(typed));

const name = (allowed: RegExp) =>
  requiredText()
    .min(NAME_MIN_LENGTH, () => strings.INVALID_DESCRIPTION_MIN(NAME_MIN_LENGTH))
    .max(NAME_MAX_LENGTH, () => strings.INVALID_DESCRIPTION_MAX(NAME_MAX_LENGTH))
    .matches(allowed, () => strings.INVALID_SPECIAL_CHARACTERS());

export const nameValidation = name(nameRegex);

/** A name on an electronic bill. */
export const billingNameValidation = name(billingNameRegex);

export const emailValidation = requiredText().matches(emailRegex, () => strings.INVALID_EMAIL_MSG());

/** A phone number that consists only of the calling code counts as empty. */
export const phoneValidation = requiredText(withCountryCode)
  .min(COUNTRY_CODE.length + 1, () => strings.REQUIRED_VALIDATION())
  .matches(phoneRegex, () => strings.INVALID_PHONE_MSG())
  .matches(phoneStartsWithCodeRegex, () => strings.INVALID_PHONE_CODE_MSG(COUNTRY_CODE))
  .length(PHONE_LENGTH, () => strings.INVALID_PHONE_LENGTH_MSG(PHONE_LENGTH - 1));

/** A card's security code. */
export const cardCodeValidation = required()
  .matches(numberRegex, () => strings.INVALID_CARD_CODE())
  .min(CODE_MIN_LENGTH, () => strings.INVALID_DESCRIPTION_MIN(CODE_MIN_LENGTH))
  .max(CODE_MAX_LENGTH, () => strings.INVALID_DESCRIPTION_MAX(CODE_MAX_LENGTH));

const passwordValidation = required()
  .min(PASSWORD_MIN_LENGTH, () => strings.INVALID_PASSWORD_MIN(PASSWORD_MIN_LENGTH))
  .max(PASSWORD_MAX_LENGTH, () => strings.INVALID_PASSWORD_MAX(PASSWORD_MAX_LENGTH))
  .matches(passwordRegex, () => strings.INVALID_PASSWORD_MSG());

const couponValidation = string()
  .max(COUPON_LENGTH, () => strings.INVALID_COUPON_LENGTH(COUPON_LENGTH))
  .matches(couponRegex, () => strings.INVALID_COUPON());

const privacyPoliciesValidation = boolean().oneOf([true], () => strings.REQUIRED_PRIVACY_POLICIES());

const { NAME, EMAIL, PHONE, PASSWORD, COUPON, PRIVACY_POLICIES } = INPUT_FOR_VALIDATION;

const rules = {
  [NAME]: nameValidation,
  [EMAIL]: emailValidation,
  [PHONE]: phoneValidation,
  [PASSWORD]: passwordValidation,
  [COUPON]: couponValidation,
  [PRIVACY_POLICIES]: privacyPoliciesValidation,
};

type Rules = typeof rules;

/** Returns a field's rule, which is the same in every form. */
export const validationInputs = <Field extends keyof Rules>(field: Field): Rules[Field] => rules[field];

const hasRule = (field: string): field is keyof Rules => field in rules;

/** Returns the schema of a form with these fields. Fields without a rule accept anything. */
export const fieldsValidation = <Values extends AnyObject>(fields: readonly (keyof Values & string)[]) => {
  const schema: ObjectSchema<AnyObject> = object(filterByProp(rules, fields.filter(hasRule)));
  return schema as ObjectSchema<Values>;
};
