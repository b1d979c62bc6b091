import { byCountry } from './countries';
import { COUNTRY_CODE } from './formFields';

export const phoneRegex = /^\+\d+$/;

export const phoneStartsWithCodeRegex = new RegExp(`^\\${COUNTRY_CODE}`);

/** E-mail addresses with letters beyond ASCII are rejected: they are typing errors, and no code would arrive there. */
const notInEmails = String.raw`\s<>()[\]{}.,;:!=~?*^|#$%\\@"\u0080-\uffff`;
const localPart = String.raw`[^${notInEmails}]+(?:\.[^${notInEmails}&/]+)*|".+"`;
const domain = String.raw`\[(?:\d{1,3}\.){3}\d{1,3}\]|(?:[a-zA-Z\d-]+\.)+[a-zA-Z]{2,}`;

export const emailRegex = new RegExp(`^(?:${localPart})@(?:${domain})$`);

const letters = `a-zA-Z ÑñáÁéÉíÍóÓúÚäëïöüÿÄËÏÖÜÇç${byCountry({ pt: 'àÀâÂãÃêÊôÔõÕ' }, '')}`;

export const nameRegex = new RegExp(`^[${letters}]*$`);

/** The characters that an electronic bill allows in names. */
export const billingNameRegex = new RegExp(`^[${letters}0-9&(),;.:"“”'‘’_-]*$`);

/** A password needs a small letter, a capital, a digit and a symbol, and can't contain spaces. */
export const passwordRegex = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[~`!@#$%^&*()_+[\]{}|;:'"<>,.?/\\-])\S*$/;

export const numberRegex = /^[0-9]*$/;

export const cardNumberRegex = /^[0-9 ]*$/;

export const cardExpiryRegex = /^[0-9/]*$/;

export const couponRegex = /^[a-z0-9\-_]+$/i;

export const postcodeRegex = /^[0-9]{4}-[0-9]{3}$/;

/** A Guatemalan tax number: its digits and its check character. */
export const nitRegex = /^(\d+)-(\d|K)$/;

/** A Panamanian tax number, which ends in a year. */
export const rucRegex = /^[0-9]{8,9}-[A-Z0-9]-(19[5-9]\d|20[0-4]\d|2050)$/;

export const NAME_MIN_LENGTH = 3;
export const NAME_MAX_LENGTH = 60;
export const PASSWORD_MIN_LENGTH = 8;
export const PASSWORD_MAX_LENGTH = 15;
/** The length of a card's security code. */
export const CODE_MIN_LENGTH = 3;
export const CODE_MAX_LENGTH = 4;
export const COUPON_LENGTH = 50;
/** The maximum length of a flat's or an office's number. */
export const APARTMENT_LENGTH = 100;

/** The length of a company's identification number. */
export const ID_NUMBER_VALIDATION = { min: 3, max: byCountry({ pt: 9, pa: 16 }, 15) };

export const DISPATCH_NOTES_MAX_LENGTH = byCountry({ pa: 300, cr: 300, gt: 300 }, 45);
