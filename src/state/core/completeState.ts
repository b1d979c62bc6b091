type Loading<Key extends string> = { readonly [K in Key as `${K}Loading`]: boolean };
type Failed<Key extends string> = { readonly [K in Key as `${K}Error`]: unknown };

export type CompleteState<Values extends object, Except extends keyof Values = never> = Readonly<Values> &
  Loading<Exclude<keyof Values, Except> & string> &
  Failed<Exclude<keyof Values, Except> & string>;

/**
 * Creates a slice's initial state: its values and, for each key but the exceptions, the fields for loading and error.
 */
export const completeState = <Values extends object, const Except extends keyof Values & string = never>(
  values: Values,
  except: readonly Except[] = [],
): CompleteState<Values, Except> => {
  const companions = Object.keys(values)
    .filter(key => !except.some(excepted => excepted === key))
    .flatMap(key => [
      [`${key}Loading`, false],
      [`${key}Error`, null],
    ]);
  return Object.freeze({ ...values, ...Object.fromEntries(companions) }) as CompleteState<Values, Except>;
};
