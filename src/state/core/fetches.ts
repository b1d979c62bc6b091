import type { Success } from '@services/http/response';
import type { RootState } from '../rootState';
import type { FetchAction } from './actions';

type Key<State> = keyof State & string;

/** The step of a fetch. A `settled` one stores no result. */
export type Step = 'start' | 'success' | 'failure' | 'settled';

const suffixes = { start: '', success: '_SUCCESS', failure: '_FAILURE', settled: '_SETTLED' } as const;

/** Whose session the answer is valid for: any, only the current one, or any session of the same customer. */
export type Scope = 'everybody' | 'session' | 'customer';

export interface FetchStep<Type extends string, At extends Step> {
  type: `${Type}${(typeof suffixes)[At]}`;
  /** The slice's key in which the result is stored. */
  target?: string;
  step: At;
  /** Whether a newer request for the target is running, so that it still loads. */
  isOvertaken?: boolean;
}

/** The target of a fetch, and the actions that inform reducers about its steps. */
export interface FetchKind {
  type: string;
  target?: string;
  /** For a change: the values of the slice that it makes outdated. */
  changes?: readonly string[];
  /** The prefix of the action types. */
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
 * Declares a fetch. A reading is declared by the key that it fills, and only the newest one counts. For a change every
 * answer counts, and readings that run at the same time are repeated, so that they can't restore old values.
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

/** The options of a fetch whose result must fit its target. */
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
 * Declares the backend calls of a slice by their action types. Each entry becomes a function that creates a fetch with
 * checked types: `fetchesOf<AuthState>()('@@AUTH', { GET_CARDS: 'cards' }).GET_CARDS({ service, … })`.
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

/** The types of all actions that these fetches dispatch. */
export type FetchSteps<Makers> = {
  [Name in keyof Makers]: Makers[Name] extends FetchKind ? ReturnType<Makers[Name][Step]> : never;
}[keyof Makers];

type AnyStep = FetchStep<string, Step> & { payload?: unknown };

const isStepOf = (family: string, action: { type: string }): action is AnyStep =>
  'step' in action && action.type.startsWith(`${family}/`);

/**
 * The default reducer of a slice with fetches. It stores the result under the target, and sets its fields for loading
 * and error. A slice can replace it for a single step.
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
