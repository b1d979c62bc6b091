import { nitRegex, rucRegex } from '@constants/validation';

/** Sums up the digits, each multiplied by its position from the right. The last digit's factor is 2. */
const weightedSum = (digits: string) =>
  [...digits].reverse().reduce((sum, digit, index) => sum + Number(digit) * (index + 2), 0);

/** Checks a Portuguese tax number: nine digits, of which the last is a check digit. */
export const validateNIF = (value: string | undefined) => {
  if (!value || !/^\d{9}$/.test(value)) return false;
  const rest = weightedSum(value.slice(0, 8)) % 11;
  return Number(value.at(-1)) === (rest < 2 ? 0 : 11 - rest);
};

/** Checks a Guatemalan tax number. The hyphen before its check character is optional. */
export const validateNIT = (value: string | undefined) => {
  if (!value) return false;
  const text = value.toUpperCase();
  const [, digits, check] = nitRegex.exec(text.includes('-') ? text : text.replace(/.$/, '-$&')) ?? [];
  if (!digits) return false;
  const expected = (11 - (weightedSum(digits) % 11)) % 11;
  return check === (expected === 10 ? 'K' : String(expected));
};

/** Checks a Panamanian tax number. */
export const validateRUC = (value: string | undefined) => value !== undefined && rucRegex.test(value);
