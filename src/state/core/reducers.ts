import type { PayloadAction } from '@reduxjs/toolkit';

/** A slice's state with fields that its reducers can assign. */
export type Assignable<State> = { -readonly [Key in keyof State]: State[Key] };

/** Creates reducers that store the payload under a key: `reducers: { SET_STORE: put('selectedStore') }`. */
export const putting =
  <State extends object>() =>
  <Key extends keyof State>(key: Key) =>
  (state: Assignable<State>, { payload }: PayloadAction<State[Key]>): void => {
    state[key] = payload;
  };

type ElementOf<List> = List extends readonly (infer Element extends object)[] ? Element : never;

type Change<Element, Key extends keyof Element, Field extends keyof Element> = PayloadAction<{
  key: Element[Key];
  value: Element[Field];
}>;

/**
 * Creates reducers that change one field of a list's elements: `CHANGE_MENU_VARIANT:
 * onModifyArrayElement<MenuState>()('menuList', 'id', 'selectedVariantId')`.
 */
export const onModifyArrayElement =
  <State extends object>() =>
  <
    Target extends keyof State,
    KeyTarget extends keyof ElementOf<State[Target]>,
    ArrayTarget extends keyof ElementOf<State[Target]>,
  >(
    target: Target,
    keyTarget: KeyTarget,
    arrayTarget: ArrayTarget,
  ) =>
  (state: Assignable<State>, { payload }: Change<ElementOf<State[Target]>, KeyTarget, ArrayTarget>): void => {
    const list = state[target] as readonly ElementOf<State[Target]>[];
    state[target] = list.map(element =>
      element[keyTarget] === payload.key ? { ...element, [arrayTarget]: payload.value } : element,
    ) as State[Target];
  };

/** The types of the actions that a slice's reducers handle. */
export type ActionsOf<Slice extends { actions: Record<string, (...args: never[]) => unknown> }> = ReturnType<
  Slice['actions'][keyof Slice['actions']]
>;
