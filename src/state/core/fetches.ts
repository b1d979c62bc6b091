import type { Success } from '@services/http/response';
import type { RootState } from '../rootState';
import type { FetchAction } from './actions';

type Key<State> = keyof State & string;

/** Where a fetch stands. A settled one has no result to keep. */
export type Step = 'start' | 'success' | 'failure' | 'settled';

const suffixes = { start: '', success: '_SUCCESS', failure: '_FAILURE', settled: '_SETTLED' } as const;

/** Whose answers are of use: everybody's, the present session's, or only the same customer's. */
export type Scope = 'everybody' | 'session' | 'customer';

export interface FetchStep<Type extends string, At extends Step> {
  type: `${Type}${(typeof suffixes)[At]}`;
  /** The key of the slice that the fetch fills. */
  target?: string;
  step: At;
  /** A newer request for the target is on its way: it still loads. */
  isOvertaken?: boolean;
}

/** What a fetch is about, and the actions that tell the reducers how it goes. */
export interface FetchKind {
  type: string;
  target?: string;
  /** Of a change: the values of its slice that it makes old. */
  changes?: readonly string[];
  /** The prefix of its types. */
  family: string;
  scope: Scope;
  start: () => FetchStep<string, 'start'>;
  success: (payload: never) => FetchStep<string, 'success'> & { payload: unknown };
  failure: (payload: unknown) => FetchStep<string, 'failure'> & { payload: unknown };
  settled: () => FetchStep<string, 'settled'>;
}

interface TypedKind<Type extends string, Value> extends FetchKind {
  type: Type;
  start: () => FetchStep<Type, 'start'>;
  success: (payload: Value) => FetchStep<Type, 'success'> & { payload: Value };
  failure: (payload: unknown) => FetchStep<Type, 'failure'> & { payload: unknown };
  settled: () => FetchStep<Type, 'settled'>;
}

/**
 * A reading is named by the value that it fills: of two, the newer one counts. Of changes every answer counts;
 * readings that overlap one are asked for again, so that what has changed never comes back.
 */
type Declaration<State> = Key<State> | { target?: Key<State>; changes: readonly Key<State>[] };

type TargetOf<Declared> = Declared extends string
  ? Declared
  : Declared extends { target: infer Target }
    ? Target
    : never;

type ValueOf<State, Declared> = [TargetOf<Declared>] extends [never]
  ? unknown
  : State[TargetOf<Declared> & keyof State];

/** A fetch whose selected result must fit its target. */
type Options<Body, Argument, Value> = Omit<FetchAction<Body, Argument>, 'kind' | 'successSelector'> &
  ([Body] extends [Value]
    ? { successSelector?: (response: Success<Body>, state: RootState) => Value }
    : { successSelector: (response: Success<Body>, state: RootState) => Value });

interface FetchMaker<Type extends string, Value> extends TypedKind<Type, Value> {
  <Body, Argument = void>(options: Options<Body, Argument, Value>): FetchAction<Body, Argument>;
}

type FetchMakers<State, Family extends string, Table> = {
  readonly [Name in keyof Table & string]: FetchMaker<`${Family}/${Name}`, ValueOf<State, Table[Name]>>;
};

const kindOf = (
  family: string,
  scope: Scope,
  name: string,
  declared: Declaration<Record<string, unknown>>,
): FetchKind => {
  const type = `${family}/${name}`;
  const { target, changes } =
    typeof declared === 'string' ? { target: declared, changes: undefined } : declared;
  const step = <At extends Step>(at: At) =>
    ({ type: `${type}${suffixes[at]}`, target, step: at }) as FetchStep<string, At>;
  return {
    type,
    target,
    changes,
    family,
    scope,
    start: () => step('start'),
    success: (payload: unknown) => ({ ...step('success'), payload }),
    failure: (payload: unknown) => ({ ...step('failure'), payload }),
    settled: () => step('settled'),
  };
};

/**
 * The backend calls of a slice, by the names of their action types. Each makes a fetch action that fits its target:
 * `fetchesOf<AuthState>()('@@AUTH', { GET_CARDS: 'cards' }).GET_CARDS({ service, … })`.
 */
export const fetchesOf =
  <State extends object>() =>
  <Family extends string, const Table extends Readonly<Record<string, Declaration<State>>>>(
    family: Family,
    table: Table,
    scope: Scope = 'session',
  ) =>
    Object.fromEntries(
      Object.entries(table).map(([name, declared]) => {
        const kind = kindOf(family, scope, name, declared);
        return [name, Object.assign((options: object) => ({ ...options, kind }), kind)];
      }),
    ) as FetchMakers<State, Family, Table>;

/** Every action that the steps of these fetches are told by. */
export type FetchSteps<Makers> = {
  [Name in keyof Makers]: Makers[Name] extends FetchKind ? ReturnType<Makers[Name][Step]> : never;
}[keyof Makers];

type AnyStep = FetchStep<string, Step> & { payload?: unknown };

const isStepOf = (family: string, action: { type: string }): action is AnyStep =>
  'step' in action && action.type.startsWith(`${family}/`);

/**
 * The default case of a slice with fetches: it keeps the result under the target, with its `…Loading` and
 * `…Error` beside it. A case of the slice's own for one of the steps replaces this.
 */
export const onFetchStep =
  (family: string) =>
  (state: object, action: { type: string }): void => {
    if (!isStepOf(family, action) || action.target === undefined) return;
    const { target, step, payload, isOvertaken } = action;
    const values: Record<string, unknown> = isOvertaken ? {} : { [`${target}Loading`]: step === 'start' };
    if (step === 'success') Object.assign(values, { [target]: payload, [`${target}Error`]: null });
    if (step === 'failure') values[`${target}Error`] = payload;
    Object.assign(state, values);
  };
