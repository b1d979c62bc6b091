import type { API_ERROR_CODES } from './apiErrorCodes';

type ErrorName = Extract<(typeof API_ERROR_CODES)[keyof typeof API_ERROR_CODES], string>;

/** Errors after which the customer is asked whether to remove the products of a failed promotion. */
export const CART_ERRORS: readonly ErrorName[] = ['RULE_NOT_COMPLETED'];

/** Errors that are shown below the coupon's field. */
export const COUPON_ERRORS: readonly ErrorName[] = [
  'INVALID_COUPON_CODE',
  'INVALID_CATEGORY_COUPON',
  'COUPON_EXPIRED',
  'COUPON_MAX_REACHED',
  'COUPON_NOT_AVAILABLE',
  'MAX_COUPON_USES_BY_USER_REACHED',
  'COUPON_DISPATCH_METHOD',
  'COUPON_CANNOT_BE_USED_BY_USER',
  'COUPON_WITH_MINIMUM_BILL',
  'COUPON_PLATFORM_ERROR',
  'NOT_FIRST_PURCHASE',
  'INVALID_INVITATION_CODE',
  'CART_INCLUDE_ONLY_OFFERS',
  'SELF_INVITATION_CODE',
  'INVALID_MINIMUM_START_TIME',
  'INVALID_MAXIMUM_EXPIRY_TIME',
  'COUPON_OFFER_NOT_PRESENT',
  'MINIMUM_PRICE_FOR_INVITATION_CODE',
  'COUPON_WITH_GIFT_CARD',
  'GIFT_CARD_CODE_INVALID',
  'GIFT_CARD_EXPIRATED',
  'GIFT_CARD_ZERO_AMOUNT',
  'GIFT_CARD_NON_CONSUMABLE_AMOUNT',
  'GIFT_CARD_WITH_GIFT_CARD',
  'INVALID_COUPON_AVAILABILITY_DAYS',
  'COUPON_PAYMENT_METHOD_NOT_AVAILABLE',
  'INVALID_VARIANT_ON_COUPON',
  'USER_ALREADY_DID_FIRST_PURCHASE',
  'GIFT_CARD_WITH_OFFERS',
  'INVALID_OFFER_ON_COUPON',
  'INVALID_STORE_GROUP_ON_COUPON',
];

/** The error names of the user directory and of the backend's sign-up. */
export const apiConstants = {
  /** The e-mail address already belongs to an account. */
  UsernameExistsException: 1028,
  UserLambdaValidationException: 1096,
  NetworkError: 'NetworkError',
  UserNotFoundException: 'UserNotFoundException',
  NotAuthorizedException: 'NotAuthorizedException',
  UserNotConfirmedException: 'UserNotConfirmedException',
  CodeMismatchException: 'CodeMismatchException',
  ExpiredCodeException: 'ExpiredCodeException',
  InvalidParameterException: 'InvalidParameterException',
  LimitExceededException: 'LimitExceededException',
  PasswordResetRequiredException: 'PasswordResetRequiredException',
  /** This text is in the error message if the phone number belongs to another account. */
  PHONE_TAKEN: 'PHONE_TAKEN',
  /** The status of an existing customer who hasn't confirmed the account yet. */
  UNCONFIRMED: 'UNCONFIRMED',
} as const;
