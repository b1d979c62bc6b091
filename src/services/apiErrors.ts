import { API_ERROR_CODES } from '@constants/apiErrorCodes';
import { apiConstants, COUPON_ERRORS } from '@constants/apiErrors';
import { MIN_PRICE_FOR_INVITATION_CODE } from '@constants/countryConstants';
import { isPizzaCategory } from '@constants/products';
import { crashReporter } from '@platform/crashReporter';
import { strings } from '@translations/home';
import { errorText, hasErrorText, needsValue } from '@translations/home/errorText';
import { getCrust, getDay, getSingleCategory, getSize } from '@translations/names';
import { dateFormat, dateToTime } from '@utils/dates';
import { keysToCamelCase } from '@utils/keyCase';
import { formatMoneyInText } from '@utils/money';
import { isRecord } from '@utils/records';
import { type ApiError, errorRecordOf, type Failure } from './http/response';

/** A cart line, or a product of a combo. */
interface Line {
  menuableId?: number;
  offerId?: number;
  name?: string;
  groupProducts?: readonly Line[];
}

/**
 * Returns the error record of a failed answer. If the answer has none, the record holds the problem's name as its code.
 */
export const getResponseError = ({ data, problem }: Failure): ApiError => {
  const record = errorRecordOf(data);
  if (record) return record;
  if (typeof problem === 'string') return { code: API_ERROR_CODES[problem] };
  return { code: problem.code };
};

const text = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

const nameOf = (value: unknown) => (isRecord(value) ? text(value.name) : '');

const lowerCased = (label: string | undefined) => label?.toLowerCase() ?? '';

const formatted = (value: unknown, format: (value: string) => string) => text(value) && format(text(value));

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const rejectedNames = (message: unknown, lines: readonly Line[]) => {
  const rejected = listOf(isRecord(message) ? message.items : undefined)
    .filter(isRecord)
    .map(({ menuableId }) => menuableId);
  const names = lines
    .flatMap(line => [line, ...(line.groupProducts ?? [])])
    .filter(({ offerId, menuableId = offerId }) => menuableId !== undefined && rejected.includes(menuableId))
    .map(({ name }) => name);
  return [...new Set(names)].join(', ');
};

/** Returns the values that are inserted into an error's sentence. */
const valuesOf = (error: ApiError, lines: readonly Line[], store: { name: string } | null | undefined) => {
  const { description, message } = error;
  const metadata = error.metadata ?? {};
  switch (description) {
    case 'UNPROCESSABLE_ITEMS':
      return [rejectedNames(message, lines)];
    case 'INVALID_CATEGORY_COUPON': {
      const { category, variant } = metadata;
      const size = isPizzaCategory(text(category)) ? getSize(text(variant)) : undefined;
      const ofSize = size && strings.COUPON_SIZE(lowerCased(size));
      return [[lowerCased(getSingleCategory(text(category))), ofSize].filter(Boolean).join(', ')];
    }
    case 'COUPON_EXPIRED':
      return [formatted(metadata.expiryDate, dateFormat)];
    case 'RULE_NOT_COMPLETED':
      return [[metadata.name, metadata.variantName].map(text).filter(Boolean).join(' - ')];
    case 'INVALID_MINIMUM_START_TIME':
      return [formatted(metadata.startTime, dateToTime)];
    case 'INVALID_MAXIMUM_EXPIRY_TIME':
      return [formatted(metadata.expiryTime, dateToTime)];
    case 'MINIMUM_PRICE_FOR_INVITATION_CODE':
      return [formatted(metadata.value ?? MIN_PRICE_FOR_INVITATION_CODE, formatMoneyInText)];
    case 'INVALID_COUPON_AVAILABILITY_DAYS':
      return [
        listOf(metadata.availabilityDays)
          .map(day => lowerCased(getDay(text(day))))
          .join(', '),
      ];
    case 'COUPON_PAYMENT_METHOD_NOT_AVAILABLE':
      return [text(metadata.couponPaymentMethod)];
    case 'INVALID_VARIANT_ON_COUPON': {
      const [pizza, crust, size] = text(metadata.error).split('-');
      return [pizza, lowerCased(getCrust(crust)), lowerCased(getSize(size))];
    }
    case 'INVALID_OFFER_ON_COUPON':
      return [nameOf(metadata.invalidOffer)];
    case 'INVALID_STORE_GROUP_ON_COUPON':
      return [store?.name ?? ''];
    default:
      return [formatted(metadata.value, formatMoneyInText)];
  }
};

const INVALID_COUPON_CODE = 1040;

/** Returns the sentence that tells the customer about an error. Errors without one are reported to the developers. */
export const getErrorMessage = (
  error: ApiError,
  lines: readonly Line[] = [],
  store?: { name: string } | null,
) => {
  const { code, description } = error;
  if (code && !hasErrorText(code)) crashReporter.report(new Error(description ?? `Error ${code}`));
  const values = valuesOf(keysToCamelCase(error), lines, store);
  // If the sentence needs a value that is missing, a general one is clearer.
  if (needsValue(code) && !values[0]) {
    return errorText(COUPON_ERRORS.some(name => name === description) ? INVALID_COUPON_CODE : undefined);
  }
  return errorText(code, ...values);
};

export const getPhoneTakenError = (message: string | undefined) =>
  message?.includes(apiConstants.PHONE_TAKEN);
