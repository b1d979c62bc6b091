import type { PlainAction } from './actions';

/** What an action changes in a slice. The change is laid over the slice; nested values are replaced whole. */
export type Handler<State> = (state: State, action: PlainAction) => Partial<State>;

/** A handler that serves any slice, since it works on the key that the action's `target` names. */
export type TargetHandler = <State extends object>(state: State, action: PlainAction) => Partial<State>;

type Values = Readonly<Record<string, unknown>>;

/**
 * Whether `payload` fits `target` is checked where the action is made (see `sliceActions`), so the change is
 * taken for one of the slice.
 */
const onTarget =
  (change: (target: string, action: PlainAction, state: Values) => Values): TargetHandler =>
  <State extends object>(state: State, action: PlainAction) =>
    (action.target === undefined ? {} : change(action.target, action, state as Values)) as Partial<State>;

const fieldOf = (element: unknown, field: string): unknown =>
  typeof element === 'object' && element !== null ? Reflect.get(element, field) : undefined;

const listOf = (state: Values, target: string): readonly unknown[] => {
  const list = state[target];
  return Array.isArray(list) ? list : [];
};

export const onLoading = onTarget(target => ({ [`${target}Loading`]: true }));

export const onLoaded = onTarget(target => ({ [`${target}Loading`]: false }));

export const onSuccess = onTarget((target, { payload }) => ({
  [target]: payload,
  [`${target}Loading`]: false,
  [`${target}Error`]: null,
}));

export const onFailure = onTarget((target, { payload }) => ({
  [`${target}Error`]: payload,
  [`${target}Loading`]: false,
}));

export const onReadValue = onTarget((target, { payload }) => ({ [target]: payload }));

export const onSetValue = (value: unknown) => onTarget(target => ({ [target]: value }));

export const onToggle = onTarget((target, { payload }, state) => ({ [target]: payload ?? !state[target] }));

export const onAppend = onTarget((target, { payload }, state) => ({
  [target]: [...listOf(state, target), payload],
}));

/** Keeps the elements whose key, by default their `id`, differs from the payload. */
export const onDelete = (keyOf = (element: unknown) => fieldOf(element, 'id')) =>
  onTarget((target, { payload }, state) => ({
    [target]: listOf(state, target).filter(element => keyOf(element) !== payload),
  }));

/** Puts the action's target back to its value in the slice's first state. */
export const onResetValue = (initialState: object) =>
  onTarget(target => ({ [target]: fieldOf(initialState, target) }));

/**
 * For actions {`target`, `keyTarget`, `key`, `arrayTarget`, `payload`}: in the list `target`, each element
 * whose field `keyTarget` is `key` gets `payload` as its field `arrayTarget`.
 */
export const onModifyArrayElement = () =>
  onTarget((target, { keyTarget, key, arrayTarget, payload }, state) => ({
    [target]: listOf(state, target).map(element =>
      fieldOf(element, String(keyTarget)) === key
        ? { ...Object(element), [String(arrayTarget)]: payload }
        : element,
    ),
  }));
