/**
 * Returns the name of a key's lookup function: `invalidPhoneCodeMsg` becomes `INVALID_PHONE_CODE_MSG`. A new word
 * begins at a capital after a small letter or a digit, and at the last capital of several.
 */
export const constantCase = (key: string): string =>
  key
    .replace(/([a-z\d])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toUpperCase();

type Capital =
  | 'A'
  | 'B'
  | 'C'
  | 'D'
  | 'E'
  | 'F'
  | 'G'
  | 'H'
  | 'I'
  | 'J'
  | 'K'
  | 'L'
  | 'M'
  | 'N'
  | 'O'
  | 'P'
  | 'Q'
  | 'R'
  | 'S'
  | 'T'
  | 'U'
  | 'V'
  | 'W'
  | 'X'
  | 'Y'
  | 'Z';

type StartsLowerCase<Text extends string> = Text extends `${infer First}${string}`
  ? First extends Capital | Uppercase<First>
    ? false
    : true
  : false;

/** The same rule as a type, so that a misspelt lookup doesn't compile. */
export type ConstantCase<
  Key extends string,
  Before extends 'none' | 'word' | 'capital' = 'none',
  Done extends string = '',
> = Key extends `${infer First}${infer Rest}`
  ? First extends Capital
    ? Before extends 'word'
      ? ConstantCase<Rest, 'capital', `${Done}_${First}`>
      : Before extends 'capital'
        ? ConstantCase<
            Rest,
            'capital',
            StartsLowerCase<Rest> extends true ? `${Done}_${First}` : `${Done}${First}`
          >
        : ConstantCase<Rest, 'capital', `${Done}${First}`>
    : ConstantCase<Rest, 'word', `${Done}${Uppercase<First>}`>
  : Done;
