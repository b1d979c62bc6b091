import { build } from '@platform/build';

export const { COUNTRY, COUNTRY_CODE, PHONE_LENGTH } = build;

export const COUNTRY_CODE_SYMBOL = '+';

export const FIELDS = {
  NAME: 'name',
  EMAIL: 'email',
  PHONE: 'phone',
  PASSWORD: 'password',
  BIRTHDATE: 'birthdate',
  NEWSLETTER_SUBSCRIPTION: 'newsletterSubscription',
  ACCEPT_POLL: 'acceptPoll',
  PRIVACY_POLICIES: 'privacyPolicies',
  COUPON: 'coupon',
} as const;

const {
  NAME,
  EMAIL,
  PHONE,
  PASSWORD,
  BIRTHDATE,
  NEWSLETTER_SUBSCRIPTION,
  ACCEPT_POLL,
  PRIVACY_POLICIES,
  COUPON,
} = FIELDS;

export const LOGIN_FIELDS = { EMAIL, PASSWORD };

export const GUEST_INFORMATION = { NAME, EMAIL, PHONE, NEWSLETTER_SUBSCRIPTION, ACCEPT_POLL };

export const GUEST_PASSWORD_INPUT = { PASSWORD };

export const SIGN_UP_FIELDS = {
  NAME,
  EMAIL,
  PHONE,
  BIRTHDATE,
  PASSWORD,
  NEWSLETTER_SUBSCRIPTION,
  PRIVACY_POLICIES,
};

export const CHANGE_FIELDS = {
  NAME,
  EMAIL,
  PHONE,
  BIRTHDATE,
  NEWSLETTER_SUBSCRIPTION,
  ACCEPT_POLL,
  PASSWORD,
};

export const UPDATE_PHONE_FIELDS = { PHONE, PASSWORD };

export const CHANGE_PASSWORD = { OLDPASSWORD: 'oldPassword', NEWPASSWORD: 'newPassword' } as const;

export const RECOVER_PASSWORD_FIELDS = { EMAIL, PASSWORD };

/** The form fields that have the same validation rule on every screen. */
export const INPUT_FOR_VALIDATION = { NAME, EMAIL, PHONE, PASSWORD, COUPON, PRIVACY_POLICIES };

export const ELECTRONIC_BILL_FIELDS = {
  NAME,
  IDENTIFICATION_TYPE: 'identificationType',
  IDENTIFICATION_NUMBER: 'identificationNumber',
  PHONE,
  FAX_NUMBER: 'faxNumber',
  TRADE_NAME: 'tradeName',
  EMAIL,
  ACTIVE: 'active',
  TEXT_ADDRESS: 'textAddress',
  CITY: 'city',
  POSTCODE: 'postcode',
} as const;

export const CREDIT_CARD_FORM_FIELDS = {
  CARD_NUMBER: 'creditCardNumber',
  EXPIRATION_DATE: 'creditCardExpiryDate',
  CODE: 'creditCardCode',
} as const;

export const inputFieldsSignUp = [NAME, EMAIL, PHONE, PASSWORD, PRIVACY_POLICIES] as const;

export const inputFieldsGuestInformation = [EMAIL, PHONE, NEWSLETTER_SUBSCRIPTION] as const;
