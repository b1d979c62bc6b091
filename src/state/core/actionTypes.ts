type FetchType<Name extends string> = Name | `${Name}_SUCCESS` | `${Name}_FAILURE`;

type ActionTypes<Prefix extends string, Fetch extends string, Plain extends string> = {
  readonly [Name in FetchType<Fetch> | Plain]: `${Prefix}/${Name}`;
};

/**
 * The action types of one family: `actionTypes('@@CART', ['UPDATE_CART'], ['CLEAR_CART'])` holds
 * `UPDATE_CART` with its `_SUCCESS` and `_FAILURE` companions, and `CLEAR_CART`.
 */
export const actionTypes = <
  Prefix extends string,
  Fetch extends string = never,
  Plain extends string = never,
>(
  prefix: Prefix,
  fetchNames: readonly Fetch[],
  plainNames: readonly Plain[] = [],
): ActionTypes<Prefix, Fetch, Plain> => {
  const names = [...fetchNames.flatMap(name => [name, `${name}_SUCCESS`, `${name}_FAILURE`]), ...plainNames];
  return Object.fromEntries(names.map(name => [name, `${prefix}/${name}`])) as ActionTypes<
    Prefix,
    Fetch,
    Plain
  >;
};
